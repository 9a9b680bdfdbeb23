/*
 * Gives a fixed answer to endpoints that need none of their own. Both handlers ignore the call and
 * change nothing, so adding a favourite here leaves no trace in any later answer. Lists get an
 * empty page, the others no value at all.
 */
import type { Endpoint, Endpoints } from './call.ts';

const succeed: Endpoint = () => undefined;
const listNothing: Endpoint = () => ({ items: [], totalCount: 0 });

/** Known to the data access of clients, called by none of their screens. */
export const UNUSED_ENDPOINTS: Endpoints = {
  'GET /home/landing-page': succeed,
  'GET /v2/home/promo': succeed,
  'GET /television/categories': succeed,
  'GET /television/stopSeriesRecording': succeed,
  'GET /vod/categories': succeed,
  'GET /vod/genres': succeed,
  'GET /vod/promos': listNothing,
  'GET /vod/movies/favourites': listNothing,
  'GET /vod/{partner}/movies/{id}/deeplink/big-screen': succeed,
  'GET /faq/forgotten-login': succeed,
  'GET /simple-notifications': listNothing,
  'POST /television/continue-watching/deletion': succeed,
  'POST /auth/prepaid-users/registration': succeed,
  'POST /vod/movies/{id}/favourites': succeed,
  'DELETE /vod/movies/{id}/favourites': succeed,
  'POST /oauth/device/code': succeed,
  'POST /oauth/token': succeed,
};

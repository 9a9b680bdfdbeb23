/*
 * Checks the screen table from two sides: the links that entries build, including from values with
 * reserved characters, and the routes they give outside browsers, which are compared with the list
 * of screens.
 */
import { SCREENS_WITH_CAST, VEBO_DEFAULT_SCREENS } from './screens';
import { VEBO_SCREENS } from './screenTable';

const link = (href: string, as: string, query?: object) => ({ href, as, ...(query && { query }) });

test('values stay in their places of an address, and pages get them as they are', () => {
  const { Account, Details, PaymentResult, Playback, Recordings, Home } = VEBO_SCREENS;
  expect(Home.getLink()).toEqual(link('/[slug]', '/home'));
  expect(Account.getLink()).toEqual(link('/account', '/account'));
  expect(Account.getLink({ subScreen: 'a/b' })).toEqual(link('/account/[type]', '/account/a%2Fb'));
  expect(Recordings.getLink()).toEqual(link('/recordings', '/recordings'));

  const film = { type: 'movie', id: '7?x=/1' };
  expect(Playback.getLink(film)).toEqual(link('/player/[type]/[id]', '/player/movie/7%3Fx%3D%2F1'));
  expect(Details.getLink(film)).toEqual(
    link('/details/[type]/[id]', '/details/movie/7%3Fx%3D%2F1?channelId=', film),
  );

  // The address brings an `&offerType=purchase` of its own. Unencoded, it would end
  // `onContinueUrl` at the `&` and add a second `offerType`, so reading the parameters back would
  // not give `query`.
  const returnAddress = 'https://shop.test/?a=1&offerType=purchase';
  const payment = PaymentResult.getLink({ onContinueUrl: returnAddress });
  expect(payment.query).toMatchObject({ offerType: 'subscription', onContinueUrl: returnAddress });
  expect(Object.fromEntries(new URL(payment.as, 'https://app.test').searchParams)).toEqual(
    payment.query,
  );
});

test('screens of browsers alone have no route', () => {
  expect(VEBO_SCREENS.SecondScreenActivation.getScreen()).toBe('mirelka-screen-mvpd-signin');
  expect(VEBO_SCREENS.ProfileEdit.getScreen()).toBe(VEBO_DEFAULT_SCREENS.UPSERT_PROFILE);
  // An entry counts as absent when `getScreen` throws or names a screen outside the list. The
  // expected names follow the order of the table.
  const absent = Object.entries(VEBO_SCREENS).filter(([, { getScreen }]) => {
    try {
      return !Object.values<string>(VEBO_DEFAULT_SCREENS).includes(getScreen());
    } catch {
      return true;
    }
  });
  expect(absent.map(([name]) => name)).toEqual(['NotFound', 'Dynarow', 'SubMenu']);
  expect(SCREENS_WITH_CAST).toContain('MenuStack');
});

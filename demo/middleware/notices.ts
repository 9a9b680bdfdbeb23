/*
 * Serves the viewer's notices and the slides of wizards. A notice is listed until its id is in
 * viewer.readNotices: listNotices leaves those ids out and markAsRead adds them, while the notices
 * in viewer.seed stay as they are.
 */
import { notFound } from '../server/answer.ts';
import { readPathId } from '../server/query.ts';
import { type Call, documentsOf, type Endpoints } from './call.ts';

export const NOTICE_ENDPOINTS: Endpoints = {
  'GET /v2/simple-notifications': listNotices,
  'POST /simple-notifications/{id}/mark-as-read': markAsRead,
  'GET /wizards/{id}': (call) => {
    // Only checks the parameter, whose value is dropped. Czech is CS here, not CZ as in the home
    // configuration.
    call.request.query.requiredChoice('language', ['SK', 'CS', 'EN']);
    const slides = documentsOf(call).wizard(call.values.id ?? '');
    if (!slides) throw notFound(`wizard ${call.values.id}`);
    return { slides };
  },
};

function listNotices({ viewer, form }: Call): object {
  const unread = viewer.seed.notices.filter(({ id }) => !viewer.readNotices.includes(id));
  const items = unread.map(({ id, imagePortrait, imageLandscape, button }) => ({
    id,
    smallScreen: {
      imageUrlPortrait: form.baseUrl + imagePortrait,
      imageUrlLandscape: form.baseUrl + imageLandscape,
      buttonString: button,
    },
  }));
  return { items, totalCount: items.length };
}

function markAsRead({ viewer, values }: Call): undefined {
  const id = readPathId(values.id);
  if (!viewer.seed.notices.some((notice) => notice.id === id)) throw notFound(`notice ${id}`);
  // Marking a notice twice succeeds and stores its id once.
  if (!viewer.readNotices.includes(id)) viewer.readNotices.push(id);
}

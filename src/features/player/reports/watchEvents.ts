/*
 * Builds the notices about watched items and posts them through the app manager's API. The model
 * type decides both the name of the event and which id field it carries, so the two must stay in
 * step. Builders only return the event; sending is a separate step, which lets the progress
 * reporter take sendEvent as a callback.
 */
import type { ItemModel } from '@/models/items';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import { isTvLikeType } from '@/models/rules/assetHelpers';
import { appManager } from '@/state/manager';

type ItemId = ReturnType<ItemModel['getId']>;

/** Films and everything else of the catalogue go by another id than programmes. */
const idOf = (modelType: string, id: ItemId) =>
  isTvLikeType({ modelType }) ? { scheduleId: String(id) } : { movieId: String(id) };

export const makeProgressEvent = (
  modelType: string,
  percent: number,
  position: number,
  id: ItemId,
): ContinueWatchingEvent => ({
  created: new Date().toISOString(),
  eventType: isTvLikeType({ modelType }) ? 'CONTINUE_WATCHING_SCHEDULE' : 'CONTINUE_WATCHING_VOD',
  eventParams: {
    completedInPercentage: String(percent),
    stopTimeInMillis: Math.round(position),
    ...idOf(modelType, id),
  },
});

export const makeWatchedEvent = (modelType: string, id: ItemId): ContinueWatchingEvent => ({
  created: new Date().toISOString(),
  eventType: isTvLikeType({ modelType }) ? 'WATCHED_SCHEDULE' : 'WATCHED_MOVIE',
  eventParams: idOf(modelType, id),
});

/** A position that is not stored is no reason to disturb the viewer. */
export function sendEvent(event: ContinueWatchingEvent): void {
  // Only a rejected request is swallowed here; nothing is repeated, so that report is lost.
  appManager
    .getApi()
    .setEvent(event)
    .catch(() => {});
}

export const sendEndEvent = (modelType: string, id: ItemId): void =>
  sendEvent(makeWatchedEvent(modelType, id));

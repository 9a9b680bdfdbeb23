/*
 * Takes playback events and lists what can be continued. An event passes the checks of type and
 * time, then readPlayed finds the title it is about, and the progress of that title is either
 * removed or saved. The list comes from the same progress, without the entries that yield no
 * record.
 */
import { badRequest } from '../server/answer.ts';
import { Fields } from '../server/fields.ts';
import { readId } from '../server/query.ts';
import { listProgress, type Played, removeProgress, saveProgress } from '../state/progress.ts';
import type { Call, Endpoints } from './call.ts';
import { toContinueWatchingRecord } from './records/continueWatching.ts';

type EventType =
  'CONTINUE_WATCHING_SCHEDULE' | 'CONTINUE_WATCHING_VOD' | 'WATCHED_SCHEDULE' | 'WATCHED_MOVIE';

const EVENT_TYPES: readonly EventType[] = [
  'CONTINUE_WATCHING_SCHEDULE',
  'CONTINUE_WATCHING_VOD',
  'WATCHED_SCHEDULE',
  'WATCHED_MOVIE',
];
/**
 * Matches 1 to 99 without a sign or leading zero: "7" and "42" fit, "0", "07" and "100" do not.
 * MOST_PERCENT then rules out 99.
 */
const PERCENTAGE = /^[1-9]\d?$/;
const MOST_PERCENT = 98;

/** Positions that the player reports, and the list that comes of them. */
export const EVENT_ENDPOINTS: Endpoints = {
  'POST /events': takeEvent,
  'GET /v2/television/continue-watching': ({ backend, viewer, now, form }) => {
    const items = listProgress(viewer, backend.catalogue, now).flatMap(
      (entry) => toContinueWatchingRecord(entry, backend.catalogue, form) ?? [],
    );
    return { items, totalCount: items.length };
  },
};

function takeEvent({ backend, request, viewer, now }: Call): undefined {
  const fields = new Fields(request.body);
  const type = EVENT_TYPES.find((known) => known === fields.requiredText('eventType'));
  if (!type) throw badRequest(`"eventType" must be one of ${EVENT_TYPES.join(', ')}`);
  // The time is only checked for being readable; the position is saved with the time of the call.
  if (Number.isNaN(Date.parse(fields.requiredText('created'))))
    throw badRequest('"created" is no time');

  const params = fields.record('eventParams');
  const played = readPlayed(params, type);
  // A watched title needs no position, so these events end before the percentage and stop time are
  // read.
  if (type === 'WATCHED_SCHEDULE' || type === 'WATCHED_MOVIE') {
    removeProgress(viewer, played, backend.catalogue);
    return;
  }
  const percentage = params.requiredText('completedInPercentage');
  if (!PERCENTAGE.test(percentage) || Number(percentage) > MOST_PERCENT) {
    throw badRequest(`"completedInPercentage" must be a text from "1" to "${MOST_PERCENT}"`);
  }
  const stopTimeInMillis = params.value('stopTimeInMillis');
  if (
    typeof stopTimeInMillis !== 'number' ||
    !Number.isSafeInteger(stopTimeInMillis) ||
    stopTimeInMillis < 0
  ) {
    throw badRequest('"stopTimeInMillis" must be a whole number');
  }
  const position = { stopTimeInMillis, completedInPercentage: Number(percentage) };
  saveProgress(viewer, played, position, backend.catalogue, now);
}

function readPlayed(params: Fields, type: EventType): Played {
  // The type decides which id is required and which is refused: WATCHED_MOVIE needs movieId and
  // must not carry scheduleId.
  const [name, other] = type.endsWith('SCHEDULE')
    ? ['scheduleId', 'movieId']
    : ['movieId', 'scheduleId'];
  if (params.value(other) !== undefined) throw badRequest(`"${other}" does not belong to ${type}`);
  const id = readId(params.requiredText(name), name);
  return name === 'scheduleId' ? { scheduleId: id } : { filmId: id };
}

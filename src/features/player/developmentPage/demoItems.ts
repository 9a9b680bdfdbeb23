/*
 * Ties each label to a function that finds an item through the api and wraps it in a request for
 * the player. Nothing is loaded until such a function is called. A search without a result passes
 * undefined through play, so the caller can tell it from a failure, which rejects. The ids are
 * fixed, so the entries depend on a back end that knows them.
 */
import { DAY, SECOND } from '@/base/time/units';
import type { Api } from '@/data/api';
import type { ItemModel } from '@/models/items';
import type { PlayRequest } from '@/shared/player';
import { setClocks } from './setClocks';

const CHANNEL = 1;
const ADULT_CHANNEL = 8;
const FILM = 1001;
const BEFORE_END = 20 * SECOND;
const SERIES = 701;

/** Films that the back end refuses to play, each for another reason. */
const REFUSED = {
  'Too many devices': 1091,
  'No package': 1093,
  'Not signed in': 1095,
  'Not available': 1096,
};

type Find = (api: Api) => Promise<PlayRequest | undefined>;

/**
 * The flags are laid beside the item; a missing item stays undefined whatever the flags are.
 */
const play = (item: ItemModel | undefined, flags?: Partial<PlayRequest>) =>
  item && { item, ...flags };

const findOnAir = (api: Api, channelId = CHANNEL) => api.fetchProgramDetail({ channelId });

async function findRecording(api: Api) {
  const { items } = await api.fetchAllRecordings({ platform: 'go' });
  // The model type is checked first, so isRecorded is called on recordings only.
  return items.find((item) => item.modelType === 'recording' && item.isRecorded());
}

/** Of the kinds of schedules, the one that begins with free seeking. */
async function findWithAds(api: Api) {
  // One instant serves both the range and the filter, which drops programmes that have not ended
  // by then.
  const now = Date.now();
  const { items } = await api.fetchEpg({ channelIds: '2', from: now - DAY, to: now });
  for (const program of items[0]?.programs.filter((one) => one.getEndTime() < now) ?? []) {
    // Asked one at a time, so the search stops at the first match. A grace period of 0 or no
    // schedule at all moves on to the next programme.
    const schedule = await api.fetchAdSkipping(program.getId());
    if (schedule?.gracePeriodInSeconds) return program;
  }
  return undefined;
}

async function findPartlySeen(api: Api) {
  const { items } = await api.fetchContinueWatching();
  const entry = items.map((item) => item.getRawData()).find(({ type }) => type === 'VOD');
  // The entry only supplies the id; the film itself is loaded anew.
  return entry && api.fetchMovie(entry.id);
}

const film =
  (id: number, flags?: Partial<PlayRequest>): Find =>
  async (api) =>
    play(await api.fetchMovie(id), flags);

/** One item of each kind that the player knows, out of the demo back end. */
export const DEMO_ITEMS: Record<string, Find> = {
  Live: async (api) => play(await findOnAir(api)),
  'Live, shortly before its end': async (api) => {
    const onAir = await findOnAir(api);
    // For a programme that ends at 21:00:00 the clocks go to 20:59:40. This is awaited so that the
    // request is handed out only after the change.
    if (onAir) await setClocks(onAir.getEndTime() - BEFORE_END);
    return play(onAir);
  },
  'On air from its start': async (api) => play(await findOnAir(api), { shouldRewindToStart: true }),
  'Without archive': async (api) => play(await findOnAir(api, 10)),
  'On-demand channel': async (api) => play(await findOnAir(api, 11)),
  'With rules for ads': async (api) => play(await findWithAds(api)),
  Archive: async (api) => {
    const onAir = await findOnAir(api);
    // Takes the schedule id just below that of the programme on air, so it relies on ids that run
    // on without gaps.
    return play(await api.fetchProgramDetail({ scheduleId: Number(onAir?.getId()) - 1 }));
  },
  Recording: async (api) => play(await findRecording(api)),
  Film: film(FILM),
  'Film seen in part': async (api) => play(await findPartlySeen(api)),
  'Film without subtitles': film(1002),
  'Film with one sound': film(1003),
  Trailer: film(FILM, { isTrailer: true }),
  Episode: async (api) => {
    const series = await api.fetchSeries(SERIES);
    // The first as listed, not the lowest number; a series without seasons or episodes gives
    // undefined.
    return play(series.seasons[0]?.episodes[0]);
  },
  Locked: async (api) => play(await findOnAir(api, ADULT_CHANNEL)),
  Downloaded: film(FILM, { offline: true }),
  ...Object.fromEntries(Object.entries(REFUSED).map(([name, id]) => [name, film(id)])),
};

/*
 * Times the work on guide and CMS records, using data made up in memory, and prints each figure
 * beside its limit. The guide test builds models from one day of schedules, then cuts a smaller
 * page from them that the renaming and decorating steps share. The CMS test decodes a list of wide
 * assets through their guard. Inputs are made before the clock starts, except where a comment says
 * otherwise. The limits are only printed, so a slow run fails no test.
 */
import '@/platform/testing';
import { AssetGuard } from '@/kit/guards/asset';
import { decodeModelWith } from '@/kit/guards/guardKit';
import { toProgramModels } from '@/models/items/toProgramModels';
import type { ScheduleRecord } from '@/models/records/catalogue';
import { extendEpgItems } from '@/models/rules/epgHelpers/decoration';
import { replaceEpgNames } from '@/models/rules/epgHelpers/rows';
import { makeProgram } from '@/models/testing/records';

const RUNS = 30;
const HOUR = 3_600_000;
const CHANNELS = 100;
const PROGRAMS_PER_DAY = 35;
const CONFIG = { archiveSchedulesValidInMillis: 7 * 24 * HOUR };

const channels = Array.from({ length: CHANNELS }, (_, index) => ({
  channelId: index + 1,
  name: `Channel ${index + 1}`,
  hasArchive: true,
}));

/**
 * The day reaches from 12 hours ago to 12 hours ahead, so it holds past, running and coming
 * programmes. At about 41 minutes each, the one with index 17 covers minutes 699 to 741 and is
 * running now, at minute 720.
 */
const today = Date.now() - 12 * HOUR;

function makeDay(channelId: number): ScheduleRecord[] {
  const length = (24 * HOUR) / PROGRAMS_PER_DAY;
  return Array.from({ length: PROGRAMS_PER_DAY }, (_, index) => {
    // Unique while a channel has at most 1000 programmes: channel 3 with index 4 gives 3004.
    const id = channelId * 1000 + index;
    return {
      scheduleId: id,
      startTimeUTC: new Date(today + index * length).toISOString(),
      endTimeUTC: new Date(today + (index + 1) * length).toISOString(),
      channel: { id: channelId, name: `Channel ${channelId}` },
      program: makeProgram({ programId: id }),
    };
  });
}

/** The first run finds cold code, as on a device that just started; the median is the usual one. */
function measure(name: string, limit: number, run: () => unknown): void {
  // Nothing is awaited here, so `run` must do its work synchronously. The times stay in the order
  // of the runs, which the first figure relies on.
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  const first = times[0] ?? 0;
  // Sorts a copy to leave the order of the runs alone. RUNS has to stay even: 30 gives index 15,
  // but 31 would give 15.5, which finds nothing and prints 0.
  const median = [...times].sort((a, b) => a - b)[RUNS / 2] ?? 0;
  process.stdout.write(
    `${name}: first ${first.toFixed(1)} ms, median ${median.toFixed(1)} ms (limit ${limit} ms)\n`,
  );
}

test('guide models', () => {
  const day = channels.map((channel) => ({ channel, programs: makeDay(channel.channelId) }));
  // Each call converts the same records anew, so no run profits from models that an earlier one
  // made.
  const build = (count: number) =>
    day.slice(0, count).map(({ channel, programs }) => ({
      channel,
      programs: toProgramModels(programs, 'sk', channel),
    }));
  measure('Models of 100 channels for a day (3500 programmes)', 50, () => build(CHANNELS));

  // Twenty rows cut from 35 to 30 programmes each make the 600 in the label.
  const page = build(20).map((row) => ({ ...row, programs: row.programs.slice(0, 30) }));
  measure('Renaming a guide page (600 programmes)', 10, () => replaceEpgNames(page));

  // Each category takes the next five channels, so the 20 cover all 100. Only the last is adult,
  // with channels 96 to 100; the page ends at channel 20 and has none of them.
  const categories = Array.from({ length: 20 }, (_, id) => ({
    id,
    name: `Category ${id}`,
    adult: id === 19,
    channels: channels.slice(id * 5, id * 5 + 5),
  }));
  const lockConfig = {
    enabled: true,
    rating: '12',
    lockUnratedContent: false,
    hideAdultChannels: true,
    lockAdultContent: true,
    unlocked: false,
  };
  // Starts from the page as built, since the result of the renaming is not kept.
  measure('Decorating it with 1000 recordings and 20 categories', 10, () => {
    // A new list each time, so that its index is part of the figure.
    const recordingIds = Array.from({ length: 1000 }, (_, index) =>
      index % 10 ? 1000 + index : [1000 + index, 2000 + index],
    );
    return extendEpgItems(page, recordingIds, {}, lockConfig, CONFIG, categories);
  });
});

test('records of the CMS', () => {
  const text = 'Some text';
  const window = { blocked: false, countries: ['SK', 'CZ'], startsAt: 1, endsAt: 2, title: text };
  const pictures = [320, 640].map((width) => ({ url: text, size: { width, height: width } }));
  // The spreads only group the fields into lines and merge into one flat object. A name used twice
  // would overwrite the earlier value and lower the count checked below.
  const makeAsset = (id: number) => ({
    ...{ id: `${id}`, type: 'episode', duration: 3600, year: 2024, externalId: text, label: text },
    ...{ description: text, shortDescription: text, short_description: null, rating: 4 },
    ...{ images: { poster: pictures, still: pictures }, genres: [{ id: '1', label: text }] },
    ...{ crew: [{ id: '1', label: text, role: text }], releaseDate: text, isHidden: false },
    ...{ blocked: [], seasonNumber: 1, episodeNumber: id, episodeTitle: text, series: text },
    ...{ startsAt: 1, start: 1000, endsAt: 2, end: 2000, number: null, sourceId: text },
    ...{ geoblock: { deny: [], allow: ['SK'] }, advertisementStrategyId: null, checksum: text },
    ...{ ageClassification: { type: 'NICAM', rating: 12 }, subscriptionTags: [{ id: text }] },
    ...{ windows: [window], tags: [text, text], createdAt: 1, updatedAt: 2, channelId: text },
    ...{ channel: { id: text, number: 5, label: text }, channelLogo: text, poster: text },
    ...{ still: text, background: text, heroPortrait: null, heroLandscape: null, title: text },
    ...{ subtitle: text, continueWatchingOffset: 5, continueWatchingLastTime: 6, progress: 0.5 },
    ...{ stream: { url: text, type: 'dash', drm: 'none' }, isLive: false, enableCatchUp: true },
    ...{ editionId: text, status: text, assetLabel: null, isTrailer: false, seriesId: text },
    ...{ textPlacement: null, isAdult: false, isStartOver: false, allowsRestart: true },
  });
  const assets = Array.from({ length: 1000 }, (_, id) => makeAsset(id));
  // Keeps the label true: adding or dropping a field fails here, before anything is timed.
  expect(Object.keys(assets[0] ?? {})).toHaveLength(60);
  measure('Decoding 1000 assets of 60 fields', 50, () =>
    assets.map((asset) => decodeModelWith(AssetGuard, asset, 'Asset')),
  );
});

/*
 * Checks the programme schedule through the whole catalogue, as its callers see it, and not
 * through its inner functions. Fixed dates and seeds make the results repeatable, and the zone is
 * passed in, so the machine's own zone plays no part. The tests go from ids and gapless days to
 * the special channels, then to lookups by time, ad schedules and search. Many of them run for all
 * three sizes, because the size changes how many programmes fill a day and how many days the guide
 * covers.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { createCatalogue } from './catalogue.ts';
import { HOUR, MINUTE } from './durations.ts';
import type { CatalogueSize, Programme } from './types.ts';

const SIZES: CatalogueSize[] = ['tiny', 'default', 'large'];
/** A Tuesday, a quarter past eight in the evening in Bratislava. */
const NOW = Date.parse('2024-03-05T19:15:00.000Z');

/**
 * Builds a new catalogue on each call, so no plans kept by an earlier one can help a test to pass.
 */
const create = (size: CatalogueSize = 'default', seed = 1, zone = 'Europe/Bratislava') =>
  createCatalogue({ size, seed, zone });
const minutes = (programme: Programme) => (programme.end - programme.start) / MINUTE;
/**
 * Reads the clock on the wall, not the minutes since midnight. The two differ on days when the
 * clocks change.
 */
const wallTime = (at: number, zone = 'Europe/Bratislava') =>
  new Date(at).toLocaleTimeString('en-GB', { timeZone: zone, hour: '2-digit', minute: '2-digit' });

describe('the schedule', () => {
  it('numbers programmes by the local day, the channel and the place in the day', () => {
    // Day 0 is 1 January 2020 in the catalogue's own zone. Half past eleven at night UTC on 5
    // March is already 6 March in Bratislava, so day 1526, while three in the morning UTC is still
    // the evening of 4 March in New York, so 1524.
    const cases = [
      { zone: 'Europe/Bratislava', at: '2024-03-05T23:30:00.000Z', day: 1526 },
      { zone: 'Europe/Bratislava', at: '2024-03-05T22:59:59.999Z', day: 1525 },
      { zone: 'America/New_York', at: '2024-03-05T03:00:00.000Z', day: 1524 },
      { zone: 'Asia/Tokyo', at: '2020-01-01T15:00:00.000Z', day: 1 },
    ];
    for (const { zone, at, day } of cases)
      assert.equal(create('tiny', 1, zone).dayOf(Date.parse(at)), day, `${zone} ${at}`);

    const catalogue = create();
    const programmes = catalogue.programmesOfDay(7, 1525);
    assert.deepEqual(
      programmes.slice(0, 3).map((programme) => programme.scheduleId),
      [1525007000, 1525007001, 1525007002],
    );
    assert.deepEqual(catalogue.programme(1525007002), programmes[2]);
    // A place past the end of the day, a channel with nothing to show, and numbers that cannot be
    // ids: each must give undefined and not throw.
    for (const unknown of [1525007999, 1525999001, -1, 1.5, Number.NaN, 1e300])
      assert.equal(catalogue.programme(unknown), undefined);
  });

  it('has no gap and no overlap on any channel, also when the clocks change', () => {
    for (const size of SIZES) {
      const catalogue = create(size);
      // Four days from each of these dates take in the change of clocks, on 31 March and on 27
      // October, together with days before and after it.
      const spring = catalogue.dayOf(Date.parse('2024-03-29T12:00:00Z'));
      const autumn = catalogue.dayOf(Date.parse('2024-10-25T12:00:00Z'));
      // The first page of the guide is full.
      if (size !== 'tiny') assert.ok(catalogue.channels.findIndex(({ id }) => id === 12) >= 20);
      for (const { id } of catalogue.channels) {
        for (const first of [spring, autumn]) {
          const programmes = [0, 1, 2, 3].flatMap((more) =>
            catalogue.programmesOfDay(id, first + more),
          );
          // Channel 12 is the one without programmes. All others must have some, or the checks
          // below would pass on an empty list.
          assert.equal(programmes.length === 0, id === 12);
          programmes.forEach((programme, index) => {
            // The first programme has none before it. Since the four days are joined into one
            // list, the seams at midnight are compared as well.
            const before = programmes[index - 1];
            if (before)
              assert.equal(
                programme.start,
                before.end,
                `${size}, channel ${id}, ${programme.scheduleId}`,
              );
            assert.ok(programme.end > programme.start);
            // The day in the id must be the local day on which the programme starts, even if it
            // runs on past midnight.
            assert.equal(
              Math.floor(programme.scheduleId / 1_000_000),
              catalogue.dayOf(programme.start),
            );
          });
        }
      }
    }
  });

  it('never shows the same title twice in a row', () => {
    for (const size of SIZES) {
      const catalogue = create(size);
      for (const { id } of catalogue.channels) {
        // Fifteen days in one row, so that the last title of a day is also compared with the first
        // of the next.
        const titles = Array.from({ length: 15 }, (_, day) =>
          catalogue.programmesOfDay(id, 1525 + day).map(({ title }) => title.en),
        ).flat();
        // The last title is compared with undefined, which it never equals.
        const twice = titles.find((title, index) => title === titles[index + 1]);
        assert.equal(twice, undefined, `${size}, channel ${id}`);
      }
    }
  });

  it('has the right number of programmes on ordinary days', () => {
    const limits = { tiny: [20, 30], default: [20, 30], large: [30, 45] } as const;
    // These channels are left out because other rules shape their days, such as programmes of
    // three to five minutes on channel 3 or none at all on channel 12.
    const special = [2, 3, 4, 7, 9, 12];
    for (const size of SIZES) {
      const catalogue = create(size, 5);
      const [least, most] = limits[size];
      for (const { id } of catalogue.channels.filter((channel) => !special.includes(channel.id))) {
        // Seven days in a row, Tuesday to Monday, so each weekday is counted.
        for (let day = 1525; day < 1532; day++) {
          const count = catalogue.programmesOfDay(id, day).length;
          assert.ok(
            count >= least && count <= most,
            `${size}, channel ${id}, day ${day}: ${count}`,
          );
        }
      }
    }
  });

  it('depends on the seed and the day alone', () => {
    // The start is part of the text, so a shifted time shows up as well as another title.
    const titles = (seed: number) =>
      create('default', seed)
        .programmesOfDay(18, 1525)
        .map((programme) => `${programme.start} ${programme.title.en}`);
    assert.deepEqual(titles(1), titles(1));
    assert.notDeepEqual(titles(1), titles(2));
  });

  it('gives the special channels their speciality in every size, also when the clocks change', () => {
    for (const size of SIZES) {
      const catalogue = create(size);
      // An ordinary day, the one of 23 hours and the one of 25. Noon UTC falls on the same date in
      // Bratislava.
      for (const date of ['2024-03-05', '2024-03-31', '2024-10-27']) {
        const day = catalogue.dayOf(Date.parse(`${date}T12:00:00Z`));
        const on = (id: number) => catalogue.programmesOfDay(id, day);

        // Both showings must keep their time on the wall. At 20:00 only 19 hours have passed since
        // midnight on 31 March, but 21 on 27 October.
        const harbour = on(1).filter((programme) => programme.seriesId === 501);
        assert.deepEqual(
          harbour.map((programme) => wallTime(programme.start)),
          ['20:00', '23:00'],
        );
        // The late showing repeats the same episode, so the programme id is shared although the
        // schedule ids differ.
        assert.equal(harbour[0]?.programId, harbour[1]?.programId);
        assert.ok(
          harbour.every(
            (programme) => programme.title.en === 'Harbour' && minutes(programme) === 60,
          ),
        );

        assert.ok(on(2).every((programme) => minutes(programme) === 60));
        // Lengths go round in threes and ratings in fours, the fourth being none, so the fourth
        // programme is three minutes long again but has no rating.
        assert.deepEqual(
          on(3)
            .slice(0, 5)
            .map((programme) => [minutes(programme), programme.rating]),
          [
            [3, 'P7'],
            [4, 'P12'],
            [5, 'P18'],
            [3, undefined],
            [4, 'P7'],
          ],
        );

        assert.ok(
          on(4).every((programme) => minutes(programme) >= 90 && minutes(programme) <= 150),
        );
        assert.equal(
          on(4).find((programme) => wallTime(programme.start) === '18:00')?.title.cs,
          'The "Big" Question: Salt & Sand',
        );

        // If no programme starts at 13:00, the comparison below fails with undefined in place of
        // throwing.
        const match = on(5).find((programme) => wallTime(programme.start) === '13:00');
        assert.deepEqual([match && wallTime(match.end), match?.live], ['17:30', true]);
        assert.ok(on(6).every((programme) => programme.rating === 'P7'));
        for (const id of [7, 9]) {
          // Half of all programmes start on the hour, and these are the news. The other half fill
          // the time between.
          const news = on(id).filter((programme) => wallTime(programme.start).endsWith(':00'));
          assert.equal(news.length, on(id).length / 2);
          assert.ok(
            news.every((programme) => programme.title.sk === 'News' && minutes(programme) === 30),
          );
        }
        assert.ok(on(8).every((programme) => programme.adult && programme.rating === 'P18'));
        assert.ok(on(8).some((programme) => programme.seriesId === 508));
      }
    }
  });

  it('leaves out the number and the title of some episodes within any three days', () => {
    const catalogue = create('tiny');
    // Divided by three, 1525 leaves 1, so that day has no episode title. 1526 leaves 2 and has
    // both, and 1527 leaves 0 and has no number.
    const episodes = [1525, 1526, 1527].map((day) =>
      catalogue.programmesOfDay(1, day).find((programme) => programme.seriesId === 501),
    );
    assert.equal(episodes.filter((episode) => episode?.episodeNumber === undefined).length, 1);
    assert.equal(episodes.filter((episode) => episode?.episodeTitle === undefined).length, 1);
  });

  it('finds what is on the air, also after midnight', () => {
    const catalogue = create();
    // It is 20:15 in Bratislava, a quarter of an hour into the evening episode.
    assert.equal(catalogue.onAir(1, NOW).live?.title.en, 'Harbour');
    assert.deepEqual(catalogue.onAir(12, NOW), {});
    for (const { id } of catalogue.channels.filter((channel) => channel.id !== 12)) {
      const midnight = catalogue.startOfDay(1526);
      // The millisecond before midnight belongs to the old day and midnight itself to the new one.
      // In the first case the next programme has to come from the following day.
      for (const at of [midnight - 1, midnight, midnight + MINUTE, midnight + 5 * HOUR]) {
        const { live, next } = catalogue.onAir(id, at);
        assert.ok(live && live.start <= at && at < live.end, `channel ${id}`);
        assert.equal(next?.start, live.end);
      }
    }
  });

  it('takes into a window all that touches it, but nothing beyond the days of the guide', () => {
    const catalogue = create('tiny');
    const [first, second, third] = catalogue.programmesOfDay(7, 1525);
    assert.ok(first && second && third);
    // The window is exactly the second programme. The first ends where it opens and the third
    // starts where it closes, and touching is enough to be taken in.
    assert.deepEqual(
      catalogue
        .programmesBetween(7, first.end, second.end)
        .map((programme) => programme.scheduleId),
      [first, second, third].map((programme) => programme.scheduleId),
    );
    // With a fourth argument the days of the guide limit the window. In the tiny size these are
    // yesterday, today and tomorrow, however wide the window is.
    const all = catalogue.programmesBetween(7, 0, Number.MAX_SAFE_INTEGER, NOW);
    assert.deepEqual(
      [...new Set(all.map((programme) => Math.floor(programme.scheduleId / 1_000_000)))],
      [1524, 1525, 1526],
    );
    assert.deepEqual(catalogue.programmesBetween(7, Number.NaN, NOW, NOW), []);
  });

  it('reads local times in the operator’s zone', () => {
    const catalogue = create();
    // The text names no offset, so the zone decides: two hours ahead of UTC in July, one in
    // December.
    assert.equal(
      new Date(catalogue.localTime('2024-07-05T20:00:00.000')).toISOString(),
      '2024-07-05T18:00:00.000Z',
    );
    assert.equal(
      new Date(catalogue.localTime('2024-12-05T20:00:00.000')).toISOString(),
      '2024-12-05T19:00:00.000Z',
    );
    assert.ok(Number.isNaN(catalogue.localTime('tonight')));
  });

  it('gives each hour of channel 2 its kind of ad schedule', () => {
    const catalogue = create();
    const schedules = catalogue
      .programmesOfDay(2, 1525)
      .map((programme) => ({ programme, ads: catalogue.adSchedule(programme.scheduleId) }));
    // Programmes on channel 2 last an hour, so on this ordinary day places 12 to 17 are the hours
    // 12 to 17, one full round of the six kinds. An empty list of blocks and a missing one are
    // different answers.
    assert.deepEqual(
      schedules
        .slice(12, 18)
        .map(({ ads }) => [
          ads?.success,
          ads?.adSkipPolicy,
          ads?.adBlocks?.length,
          ads?.gracePeriodInSeconds,
        ]),
      [
        [true, 'NOT_SKIPPABLE', 2, undefined],
        [true, 'FULLY_SKIPPABLE', 2, undefined],
        [true, 'PARTIAL_SKIPPABLE', 2, 5],
        [true, 'NOT_SKIPPABLE', 0, undefined],
        [true, 'NOT_SKIPPABLE', undefined, undefined],
        [false, 'NOT_SKIPPABLE', undefined, undefined],
      ],
    );
    const partial = schedules[14];
    assert.ok(partial);
    // A missing time becomes NaN, which equals none of the expected seconds, so it cannot slip
    // through.
    const seconds = (time: string | undefined) =>
      (Date.parse(time ?? '') - partial.programme.start) / 1000;
    const second = partial.ads?.adBlocks?.[1];
    assert.deepEqual(
      [second?.adStartTimeUTC, second?.adSkipTimeUTC, second?.adEndTimeUTC].map(seconds),
      [1200, 1215, 1260],
    );
    // A channel without such a schedule gives undefined, not an answer with success set to false.
    assert.equal(catalogue.adSchedule(1525001000), undefined);
  });

  it('finds the showings nearest to now, without regard to case and accents', () => {
    for (const size of SIZES) {
      const catalogue = create(size);
      const found = catalogue.searchProgrammes('hÁrbour', NOW);
      // A series brings at most three showings and any other show one, here three of the series
      // and one of something else.
      assert.deepEqual(
        found.map((programme) => programme.seriesId),
        [501, 501, 501, undefined],
      );
      assert.deepEqual(
        catalogue.searchFilms('HARBOUR').map((film) => film.id),
        [1020],
      );
      const [star] = found[0]?.actors ?? [];
      assert.ok(
        star &&
          catalogue
            .searchProgrammesByPerson(star, NOW)
            .some((programme) => programme.seriesId === 501),
      );
      // Names must match whole: without its first letter the name finds nobody.
      assert.deepEqual(catalogue.searchProgrammesByPerson(star.slice(1), NOW), []);
    }
  });
});

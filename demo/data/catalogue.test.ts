/*
 * Checks the assembled catalogue through its public methods: first the sizes, the odd films and
 * the odd episode orders, then the accounts and their recordings. Each test creates its own
 * catalogue from a fixed seed and zone and passes a fixed moment to account(). Many expectations
 * are tied to particular ids, so renumbering films, series or programmes means changing them here
 * as well.
 */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { createCatalogue } from './catalogue.ts';
import type { CatalogueSize } from './types.ts';

/**
 * This is 20:15 in Bratislava. The recordings test counts on an episode of the followed series
 * being on air at this moment, so another time would change its expected number of unfinished
 * recordings.
 */
const NOW = Date.parse('2024-03-05T19:15:00.000Z');
const create = (size: CatalogueSize = 'default') =>
  createCatalogue({ size, seed: 1, zone: 'Europe/Bratislava' });

describe('the catalogue', () => {
  it('has as many of everything as its size says, each with an id of its own', () => {
    // The three collector numbers are, in order, the favourites in the first channel map, the
    // recordings and the programmes to continue watching; `collected` below must keep that order.
    const expected = {
      tiny: { channels: 17, categories: 6, films: 60, series: 8, collector: [15, 60, 10] },
      default: { channels: 40, categories: 8, films: 60, series: 8, collector: [35, 300, 50] },
      large: { channels: 250, categories: 20, films: 600, series: 40, collector: [60, 1000, 200] },
    };
    for (const size of ['tiny', 'default', 'large'] as const) {
      const catalogue = create(size);
      const collector = catalogue.account('collector', NOW);
      assert.ok(collector);
      const collected = [
        collector.channelMaps[0]?.order ?? [],
        collector.recordings,
        collector.continueWatching,
      ];
      assert.deepEqual(
        {
          channels: catalogue.channels.length,
          categories: catalogue.categories.length,
          films: catalogue.films.length,
          series: catalogue.series.length,
          collector: collected.map((list) => list.length),
        },
        expected[size],
      );
      // Episodes are made per series, so they are gathered from all series before their ids are
      // compared. A duplicate makes the set smaller than the list.
      const episodes = catalogue.series.flatMap((serie) => catalogue.episodes(serie.id));
      for (const list of [catalogue.films, catalogue.series, episodes, collector.recordings])
        assert.equal(new Set(list.map((item) => item.id)).size, list.length);
      // Guards the cut in createCategories: the tiny size has no ordinary channels, so a seventh
      // category would come out empty there.
      for (const { name, channelIds } of catalogue.categories)
        assert.ok(channelIds.length > 0, name.en);
      assert.equal(
        new Set(catalogue.channels.map((channel) => channel.name)).size,
        catalogue.channels.length,
      );
      const titles = catalogue.films.map((film) => film.title.sk);
      assert.equal(new Set(titles).size, titles.length);
    }
  });

  it('holds the unusual films', () => {
    const film = create().film;
    // assert.fail returns never, so the result is a film without undefined, and a missing id fails
    // with its number in the message.
    const unusual = (id: number) => film(id) ?? assert.fail(`No film ${id}`);
    assert.deepEqual(
      [
        unusual(1001).duration,
        unusual(1001).package?.id,
        unusual(1001).trailer,
        unusual(1002).duration,
      ],
      [600, 101, true, 7200],
    );
    assert.deepEqual(
      [unusual(1005).adult, unusual(1006).rating, unusual(1007).rating],
      [true, 'P18', undefined],
    );
    assert.deepEqual([unusual(1008).package?.id, unusual(1009).package], [102, undefined]);
    assert.deepEqual(Object.keys(unusual(1010).title), ['sk']);
    assert.equal(unusual(1011).title.sk, 'Lighthouse: "Last" Light');
    assert.deepEqual(
      unusual(1012).images.map((image) => image.type),
      ['POSTER'],
    );
    assert.match(unusual(1013).images[0]?.path ?? '', /^\/images\/missing\//);
    // The rating must be a real 0, not a missing value, and the licence must have run out before
    // NOW. A missing licence date parses to NaN, which fails the comparison.
    assert.ok(unusual(1014).csfdRating === 0 && Date.parse(unusual(1014).licenceTo ?? '') < NOW);
    assert.ok(
      unusual(1015).labels &&
        unusual(1015).directors.length === 2 &&
        unusual(1015).actors.length > 2,
    );
    assert.deepEqual(
      [1091, 1092, 1093, 1094, 1095, 1096].map((id) => unusual(id).refusal),
      [
        'DEVICE_MAX_LIMIT',
        'BENEFIT_DEVICE_MAX_LIMIT',
        'NO_PACKAGE',
        'BENEFIT_NO_PACKAGE',
        'NO_LOGGED',
        'DUMMY_SCHEDULE',
      ],
    );
    // These ids belong to partner films, which film() finds although the list counted as `films`
    // leaves them out.
    assert.deepEqual(
      [2001, 2002, 2003].map((id) => unusual(id).partnerAppId),
      ['sk.voyo', 'xx.unknown.app', undefined],
    );
  });

  it('lists seasons and episodes in their unusual order', () => {
    // Only the longest series, 703, grows with the size; the odd orders are expected to be the
    // same in both.
    for (const [size, long] of [
      ['default', 300],
      ['large', 1500],
    ] as const) {
      const catalogue = create(size);
      const numbers = (serieId: number, season?: number) =>
        catalogue
          .episodes(serieId)
          .filter((episode) => season === undefined || episode.seasonNumber === season)
          .map((episode) => episode.episodeNumber);
      assert.deepEqual(
        catalogue.serie(701)?.seasons?.map((season) => season.seasonNumber),
        [1, 3, 2],
      );
      assert.deepEqual(numbers(701, 3), [3, 1, 2]);
      assert.equal(numbers(702)[0], 2);
      assert.equal(numbers(703).length, long);
      assert.equal(catalogue.serie(704)?.seasons, undefined);
      assert.ok(
        catalogue
          .episodes(705)
          .every(
            (episode) => episode.episodeNumber === undefined && episode.seasonNumber === undefined,
          ),
      );
      // Looks an episode up by its id alone, which works because film() takes the series number
      // from the leading digits. The last episode of the longest series tries the highest number.
      const last = catalogue.episodes(703).at(-1);
      assert.deepEqual(last && catalogue.film(last.id), last);
      assert.deepEqual(catalogue.episodes(999), []);
    }
  });
});

describe('the accounts', () => {
  it('have recordings whose programmes exist, the next episode first, at any hour', () => {
    // Besides NOW these are 01:30 and 23:59 local time, near both ends of a day, and noon on the
    // day in 2024 when the clocks go forward.
    for (const now of [
      NOW,
      Date.parse('2024-03-05T00:30:00Z'),
      Date.parse('2024-03-05T22:59:00Z'),
      Date.parse('2024-03-31T10:00:00Z'),
    ]) {
      const catalogue = create('tiny');
      for (const name of ['viewer', 'iptv', 'full', 'collector']) {
        const account = catalogue.account(name, now);
        assert.ok(account);
        for (const recording of account.recordings)
          assert.equal(catalogue.programme(recording.scheduleId)?.programId, recording.programId);
        // The collector's list follows other rules, so for it only the link from recording to
        // programme is checked.
        if (name === 'collector') continue;
        const [next, ...all] = account.recordings.map((recording) => ({
          ...recording,
          programme: catalogue.programme(recording.scheduleId),
        }));
        // Picks out the set-top box recordings of the followed series. The viewer has none, while
        // iptv and full have two: first one that has not ended, then one that has.
        const isCopy = ({ platform, programme }: (typeof all)[number]) =>
          platform === 'iptv' && programme?.seriesId === 501;
        const others = all.filter((recording) => !isCopy(recording));
        assert.deepEqual(
          all.filter(isCopy).map(({ programme }) => Number(programme?.end) <= now),
          name === 'viewer' ? [] : [false, true],
        );
        assert.ok(next?.programme && next.programme.start > now && next.programme.seriesId === 501);
        // The next episode was split off above and the copies are filtered out, so what remains
        // here has ended, except for an episode on air at NOW.
        const ended = others.filter(({ programme }) => programme && programme.end <= now);
        assert.equal(ended.filter(({ programme }) => programme?.seriesId === 501).length, 2);
        // Only the episode on air may be unfinished.
        assert.equal(others.length - ended.length, now === NOW ? 1 : 0);
        assert.ok(others.some(({ programme }) => programme?.seriesId === 508));
        assert.ok(others.some(({ programme, type }) => programme?.isSeries && type === 'SIMPLE'));
        const news = others.filter(({ programme }) => programme?.title.en === 'News');
        // The same news programme is recorded once on each platform, for the viewer too. Sorting
        // makes the check independent of their order.
        assert.deepEqual(news.map((recording) => recording.platform).sort(), ['go', 'iptv']);
        assert.equal(news[0]?.programId, news[1]?.programId);
      }
    }
  });

  it('have ids of their own and the right share of their storage', () => {
    const catalogue = create();
    // An unknown account would be dropped by flatMap, so the length check that follows is what
    // notices it.
    const accounts = catalogue.accountNames.flatMap((name) => catalogue.account(name, NOW) ?? []);
    assert.equal(accounts.length, catalogue.accountNames.length);
    const recordings = accounts.flatMap((account) =>
      account.recordings.map((recording) => recording.id),
    );
    assert.equal(new Set(recordings).size, recordings.length);
    // Turns minutes back into a percentage. A platform without storage stays undefined, as the
    // viewer's iptv does.
    const used = (name: string) => {
      const { go, iptv } = catalogue.account(name, NOW)?.storage ?? {};
      return [go, iptv].map((space) => space && (100 * space.used) / space.total);
    };
    assert.deepEqual(
      [used('viewer'), used('iptv'), used('full')],
      [
        [42.3, undefined],
        [42.3, 90],
        [91, 90.5],
      ],
    );
    assert.equal(catalogue.account('nobody', NOW), undefined);
    // A plain object inherits this name, so a bare lookup in the table of differences would find
    // something.
    assert.equal(catalogue.account('constructor', NOW), undefined);
  });
});

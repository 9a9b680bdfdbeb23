/*
 * Runs the CMS fetcher against the demo service and checks what reaches a viewer. It covers
 * partner entries with and without packages, the filling of a whole page of rows, rows that are
 * refused before a request, and documents that the CMS does not deliver. Rules added to the demo
 * stand for failing services.
 */
import { DAY } from '@/base/time/units';
import { connect, provideDemo } from '@/data/testing/connect';
import type { APIConnectorFetch } from '../../apiConnectorFetch';

const demo = provideDemo();

describe('pages of the CMS', () => {
  test('show partners only to their customers', async () => {
    const getSlugs = async ({ menus }: APIConnectorFetch) =>
      (await menus.fetchAllMenus('MENU_MOBILES')).items.map(({ slug }) => slug);
    const viewer = await connect(demo);
    expect((await getSlugs(viewer)).filter((slug) => slug.startsWith('special_'))).toEqual([]);
    const partner = await connect(demo, 'partner');
    expect(await getSlugs(partner)).toEqual(
      expect.arrayContaining(['special_voyo_1', 'special_canalplus_1']),
    );
    // This user has the packages, but the request for them fails. The menu must still come, with
    // the partners' entries hidden.
    const unlucky = await connect(demo, 'partner');
    await demo.addRule({ path: '/home/my-subscriptions', errorCode: 'BROKEN' });
    expect(await getSlugs(unlucky)).not.toContain('special_voyo_1');
  });

  test('have rows that the middleware fills, each with its kind of items', async () => {
    const { menus, tv } = await connect(demo, 'partner');
    const menu = await menus.fetchAllMenus('MENU_MOBILES');
    const { items: rows } = await menus.fetchPage(menu.items[0]?.reference ?? '');
    // Rows of type tv are refused without both ends of the window; the other types ignore it, so
    // all rows can get the same one.
    const window = { fromMs: Date.now(), toMs: Date.now() + DAY };
    // Waits for every row even if one fails, so that the list of failures below names each of
    // them.
    const results = await Promise.allSettled(
      rows.map((row) => menus.fetchPlaylistByItem(row, window)),
    );
    const failed = results.flatMap((result) =>
      result.status === 'rejected' ? [String(result.reason)] : [],
    );
    expect(failed).toEqual([]);
    const playlists = results.flatMap((result) =>
      result.status === 'fulfilled' ? [result.value] : [],
    );
    const prime = playlists.find((playlist) => playlist.getPlaylistType().includes('prime'));
    const [program] = prime?.getItems() ?? [];
    // A programme in two rows is kept as the row that answered last has it.
    const shown = playlists.flatMap((playlist) => playlist.getItems());
    expect(program).toBeDefined();
    // toContain compares by identity: the playlist must hold the very object that the tv cache
    // holds, not an equal copy.
    expect(shown).toContain(tv.cache.findItem(program?.getId() ?? ''));
  });

  // The first column is both the title and the text expected in the error. The second case has a
  // start but no end, which checkParams refuses before anything is fetched.
  test.each([
    ['unknown playlist type', 'v3/mosaic?limit=20', {}],
    ['incorrect params', 'v2/television/epg?limit=20', { fromMs: 1 }],
  ])('%s: the row fails without a request', async (reason, playlistId, window) => {
    const { menus } = await connect(demo);
    await expect(menus.fetchPlaylistByItem({ playlistId }, window)).rejects.toThrow(reason);
    expect(await demo.getRequests()).toEqual([]);
  });

  test('documents come from the CMS or not at all', async () => {
    const { menus } = await connect(demo);
    const config = await menus.fetchConfig();
    const screen = config.features?.welcomeScreens?.screens[0]?.welcomeScreenId ?? '';
    expect((await menus.fetchWelcomeScreen(screen)).assets.phonePortrait).toHaveLength(3);
    // The error body is valid JSON on purpose: the status has to decide, or the body would pass
    // for a document.
    await demo.addRule({ path: '/cms/*', status: 404, body: { error: 'gone' } });
    await expect(menus.fetchWelcomeScreen(screen)).rejects.toMatchObject({ status: 404 });
    await expect(menus.fetchConfig()).rejects.toMatchObject({ status: 404 });
  });
});

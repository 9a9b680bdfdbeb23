/*
 * Drives the television fetcher against a demo middleware whose answers a test can replace or
 * delay and whose received requests it can read back. A test opens its own connection with
 * `connect(demo)`, calls `tv`, and then compares the returned models with what `demo` recorded.
 * Rules have to be added before the call they are meant for, and those with `times: 1` serve a
 * single request. Checks with `toBe` are about identity: they tell a kept object from a freshly
 * built one.
 */
import { DAY } from '@/base/time/units';
import { connect, provideDemo } from '@/data/testing/connect';

const demo = provideDemo();

describe('channels and guide', () => {
  const CHANNELS = '/v2/television/channels';
  const BRIEF = '/television/channelsBrief';

  test('lists follow the order of this device once it is saved', async () => {
    const { tv, session } = await connect(demo);
    // Taken before an order is saved, so `ids` is the sequence that the saved order is later
    // measured against.
    const { items: plain } = await tv.fetchChannelsBrief({ list: 'live' }, false);
    const ids = plain.map(({ channelId }) => channelId);
    // 999 is not among the live channels. It stays in the saved order, but the lists have to pass
    // over it.
    await tv.setCustomChannelMap({ order: [9, 999, 4], toDefault: false });
    expect((await tv.fetchCustomChannelMap())?.order).toEqual([9, 999, 4]);
    expect((await tv.fetchCustomChannelMap(session.deviceId))?.deviceGoId).toBe(session.deviceId);

    // With ids 1, 4, 5, 9 this gives 9, 4, 1, 5: saved channels first, then the rest in their
    // former sequence.
    const expected = [9, 4, ...ids.filter((id) => id !== 9 && id !== 4)];
    const brief = await tv.fetchChannelsBrief({ list: 'live' });
    const full = await tv.fetchChannels({ list: 'live', queryScope: 'live', limit: 0, offset: 0 });
    expect(brief.items.map(({ channelId }) => channelId)).toEqual(expected);
    expect(full.items.map(({ channel }) => channel.channelId)).toEqual(expected);
    // The array must match in length too, so exactly one request went out. The caller's lower-case
    // values are sent in capitals.
    expect(await demo.getQueries(CHANNELS)).toMatchObject([{ list: 'LIVE', queryScope: 'LIVE' }]);

    // Favourites consist of the channels in the saved order, so an empty order has to give an
    // empty list rather than all channels.
    await tv.setCustomChannelMap({ order: [] });
    const favourites = await tv.fetchChannelsBrief({ list: 'favorites' });
    expect(favourites.items).toEqual([]);
  });

  test('equal lists asked for at once cost one request, but none is older than a new order', async () => {
    const { tv } = await connect(demo);
    // The delay keeps the first request under way while the second call joins it and the new order
    // is saved. Only that request is slowed down; the one after the new order is answered
    // normally.
    await demo.addRule({ path: BRIEF, times: 1, delayMs: 200 });
    const [first, second] = [
      tv.fetchChannelsBrief({ list: 'favorites' }, false),
      tv.fetchChannelsBrief({ list: 'favorites' }, false),
    ];
    await tv.setCustomChannelMap({ order: [5] });
    // Joining the delayed request here would bring back a list from before channel 5 was saved.
    const { items } = await tv.fetchChannelsBrief({ list: 'favorites' }, false);
    expect(items.map(({ channelId }) => channelId)).toEqual([5]);
    // The two callers share the request but not the result object, so a change made by one does
    // not show up at the other.
    expect(await first).not.toBe(await second);
    // One request for the first two calls together and one for the call after the new order.
    expect(await demo.countRequests(BRIEF)).toBe(2);
  });

  test('a guide page holds the named channels with their programmes', async () => {
    const { tv, home } = await connect(demo);
    // Fetched before the guide, because the programmes are expected to hold this very object and
    // not an equal copy.
    const config = await home.getConfig('EN');
    const from = Date.now();
    const page = { channelIds: '4,12', from, to: from + DAY / 2 };
    // The start asks for the first page as the guide does, which may open meanwhile.
    const [{ items }, other] = await Promise.all([tv.fetchEpg(page), tv.fetchEpg(page)]);
    expect(await demo.countRequests('/v2/television/epg')).toBe(1);
    // Sharing one request still gives both callers programme models of their own.
    expect(other.items[0]?.programs[0]).not.toBe(items[0]?.programs[0]);
    expect(items.map(({ channel }) => channel.channelId)).toEqual([4, 12]);
    const [films, quiet] = items;
    // Channel 12 has nothing on, yet keeps its place in the page with an empty list.
    expect(quiet?.programs).toEqual([]);
    // Overlap with the window is enough: a programme that began an hour before `from` and is still
    // running belongs to the page, and so does one that ends after `to`.
    expect(
      films?.programs.every(({ data }) => data.end >= from && data.start <= from + DAY / 2),
    ).toBe(true);
    expect(films?.programs[0]?.config).toBe(config);
    const [query] = await demo.getQueries('/v2/television/epg');
    // The page names no language; the fetcher adds it. Since the channels are named by id, no
    // `list` goes along.
    expect(query).toMatchObject({ lang: 'EN' });
    expect(query).not.toHaveProperty('list');
  });

  test('a guide record without its channel leaves the others alone', async () => {
    const { tv } = await connect(demo);
    const good = { channel: { channelId: 4 }, programs: [] };
    // The broken record stands first, so that an error while reading it would also cost the good
    // one behind it.
    const items = [{ channel: null, programs: [] }, good];
    await demo.addRule({ path: '/v2/television/epg', body: { success: true, items } });
    expect((await tv.fetchEpg()).items).toEqual([good]);
    expect(await tv.fetchEpgWithCustomFilter({ filter: {} })).toEqual([]);
  });
});

describe('programmes', () => {
  test('details are kept, with their recordings and archive', async () => {
    const { tv } = await connect(demo);
    // Without a schedule id the answer is the programme now running on the channel.
    const live = await tv.fetchProgramDetail({ channelId: 1 });
    expect(live?.getScheduleStatus()).toBe('live');
    const scheduleId = live?.getId() ?? 0;
    // Found by channel, the programme is afterwards known by its own id as well, and comes back as
    // the same object. Only the forced call below builds a new one.
    expect(await tv.fetchProgramDetail({ scheduleId })).toBe(live);
    const fresh = await tv.fetchProgramDetail({ scheduleId }, true);
    expect(fresh).not.toBe(live);
    expect(fresh?.data).toMatchObject({
      channelId: 1,
      hasArchive: true,
      recordingEnabledUntil: { go: expect.any(Number) },
    });
    // A channel with nothing on gives `undefined`, not a failure.
    expect(await tv.fetchProgramDetail({ channelId: 12 })).toBeUndefined();
  });

  test('a recording refused on one platform fails with that platform’s reason', async () => {
    const { tv, errors } = await connect(demo, 'iptv');
    const scheduleId = (await tv.fetchProgramDetail({ channelId: 5 }))?.getId() ?? 0;
    const params = { scheduleId, channelID: 5, type: 'SIMPLE' } as const;
    // One refusal is enough to reject the call, although `go` did record. `isPartial` is how the
    // caller learns of that.
    await expect(tv.addProgramRecording({ ...params, storage: 'iptv,go' })).rejects.toMatchObject({
      errorCode: expect.any(String),
      localizedMessage: expect.any(String),
      isPartial: true,
    });
    expect(errors).toHaveLength(1);
    // Forced, because the lookup of the schedule id above already stored this programme with the
    // recordings it had before.
    const detail = await tv.fetchProgramDetail({ scheduleId }, true);
    const [recording] = detail?.getRecordings() ?? [];
    expect(recording?.ids).toEqual({ go: expect.any(Number) });

    await tv.deleteRecording({ recordingIds: String(recording?.ids.go) });
    expect((await tv.fetchProgramDetail({ scheduleId }, true))?.getRecordings()).toEqual([]);
  });

  test('nothing is sent that does not say what to delete', async () => {
    const { tv } = await connect(demo);
    // Naming the storage does not say what to delete, so the calls must fail even with it.
    const storage = 'iptv,go';
    await expect(tv.deleteRecording({ recordingIds: '', storage })).rejects.toThrow();
    await expect(tv.deleteSeriesRecording({ seriesId: '', storage })).rejects.toThrow();
    await expect(tv.stopSeriesRecording({ seriesId: '', storage })).rejects.toThrow();
    // Both deletions use the first path and the stop uses the second, so two counts cover the
    // three calls.
    expect(await demo.countRequests('/television/deleteRecording')).toBe(0);
    expect(await demo.countRequests('/television/stopSeriesRecording')).toBe(0);
  });

  test('a platform that wants a new token gets one, but the recording is not asked for twice', async () => {
    const { tv, errors } = await connect(demo);
    const path = '/television/addProgramRecording';
    // The refusal sits in the part of one platform while the whole answer says `success: true`,
    // and it comes as the string 'false', which has to count as a refusal too.
    const go = { success: 'false', errorCode: 'TOKEN_EXPIRED' };
    await demo.addRule({ path, body: { success: true, go, iptv: { success: true } } });
    const params = { scheduleId: 1, channelID: 5, type: 'SIMPLE', storage: 'go' } as const;
    await expect(tv.addProgramRecording(params)).rejects.toMatchObject({
      errorCode: go.errorCode,
    });
    expect(await demo.countRequests('/v2/auth/tokens')).toBe(1);
    // After the new token the stored refusal is judged again without another request. A second one
    // could record twice.
    expect(await demo.countRequests(path)).toBe(1);
    expect(errors).toHaveLength(1);
  });

  test('recordings come as one item for each series or one for each programme', async () => {
    const { tv } = await connect(demo, 'iptv');
    const grouped = await tv.fetchAllRecordings({ platform: 'go,iptv' });
    const single = await tv.fetchAllRecordings({ platform: 'go,iptv' }, false);
    expect(grouped.go?.recordingTimeTotal).toBeGreaterThan(0);
    expect(new Set(single.items.map(({ modelType }) => modelType))).toEqual(new Set(['recording']));
    const episodes = grouped.items.flatMap((item) =>
      item.modelType === 'recordingSeries' ? item.getEpisodes() : [item],
    );
    // Holds only if some series has at least two recordings. If three of five recordings belong to
    // one series and two to none, there are 3 grouped items, which unfold to 5 again.
    expect(grouped.items.length).toBeLessThan(single.items.length);
    expect(episodes).toHaveLength(single.items.length);

    const series = grouped.items.find((item) => item.modelType === 'recordingSeries');
    // Should no series be found, the 0 makes `stopSeriesRecording` reject, so the test cannot pass
    // by accident.
    const seriesId = series?.episodes[0]?.data.schedule?.program.programValue.seriesId ?? 0;
    await tv.stopSeriesRecording({ seriesId, storage: 'go' });
    const [stop] = await demo.getRequests('/television/stopSeriesRecording');
    // The parameters travel in the query, where numbers become strings. With no body there is no
    // content type either.
    expect(stop).toMatchObject({
      method: 'POST',
      body: null,
      query: { seriesId: String(seriesId), storage: 'go' },
    });
    expect(stop?.headers['content-type']).toBeUndefined();
    await tv.deleteSeriesRecording({ seriesId, storage: 'go' });
  });

  test('a stream, its ads and the place where the viewer stopped', async () => {
    const { tv, events, vod } = await connect(demo);
    const options = {
      service: 'LIVE',
      id: 2,
      name: 'Phone',
      devtype: 'OTT_ANDROID',
      ecid: '',
      drm: 'verimatrix',
    } as const;
    const stream = await tv.fetchStreamUrl(options);
    expect(stream).toMatchObject({ url: expect.stringContaining('http'), seekingForbidden: true });
    // A success without an address is of no use to a player and has to become a failure.
    await demo.addRule({ path: '/v2/television/stream-url', times: 1, body: { success: true } });
    await expect(tv.fetchStreamUrl(options)).rejects.toMatchObject({ errorCode: 'NO_STREAM_URL' });

    await demo.addRule({
      path: '/schedules/ads',
      times: 1,
      body: { schedule: { id: 1 }, adSkipPolicy: 'NOT_SKIPPABLE' },
    });
    await expect(tv.fetchAdSkipping(5)).resolves.toMatchObject({ adSkipPolicy: 'NOT_SKIPPABLE' });
    const [ads] = await demo.getRequests('/schedules/ads');
    // `toEqual` allows no further parameters, and ARCHIVE is the default of `fetchAdSkipping`. The
    // session's headers must be missing, since this service lies beside the middleware.
    expect(ads?.query).toEqual({ service: 'ARCHIVE', scheduleId: '5' });
    expect([ads?.headers.authorization, ads?.headers['x-clientid']]).toEqual([
      undefined,
      undefined,
    ]);

    const created = new Date().toISOString();
    await events.setEvent({
      created,
      eventType: 'CONTINUE_WATCHING_VOD',
      eventParams: { completedInPercentage: '20', stopTimeInMillis: 120_000, movieId: '1001' },
    });
    const { items } = await tv.fetchContinueWatching();
    // The event names the film as '1001', while the model's id is the number 1001.
    expect(items.find((item) => item.getId() === 1001)?.data.stopTimeInMillis).toBe(120_000);
    expect((await vod.fetchMovie(1001)).getId()).toBe(1001);
    // A 204 brings no body that could confirm the event, so `setEvent` has to reject in spite of
    // the 2xx status.
    await demo.addRule({ path: '/events', status: 204 });
    const lost = events.setEvent({
      created,
      eventType: 'WATCHED_MOVIE',
      eventParams: { movieId: '1001' },
    });
    await expect(lost).rejects.toThrow();
  });
});

/*
 * Follows recordings from planning to deletion through the routes that a client uses. All tests
 * share one back end, which is reset before each of them. Time does not pass by waiting: a test
 * moves the back end's clock through `/control/clock` and then refreshes the client's tokens,
 * because these expire by that same clock.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { type Json, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());
// Needed because the tests change what is shared: they move the clock and add or delete
// recordings, and the counts below would depend on the order of the tests.
beforeEach(() => demo.control('POST', '/reset', {}));

test('a recording is planned, fills the storage, shows in the detail and is done after its end', async () => {
  const client = await demo.signIn('iptv');
  const { items } = await client.get(
    '/v2/television/channels?list=LIVE&channelIds=7&queryScope=NEXT&lang=EN',
  );
  // The next programme has not begun, so it can be planned. `id` serves as the schedule id, and
  // `end` is a number in milliseconds.
  const { id, end } = items[0].next;
  const list = (query: string) =>
    client.get(`/v2/television/recordings?platform=go,iptv&${query}&lang=EN`);
  // The account may have planned recordings already, so later numbers are compared with these and
  // not with zero.
  const before = await list('planned=true');

  const record = () =>
    client.get(
      `/television/addProgramRecording?scheduleId=${id}&channelID=7&type=SIMPLE&storage=iptv,go`,
    );
  assert.deepEqual(await record(), {
    success: true,
    go: { success: true },
    iptv: { success: true },
  });
  // Asking again must add nothing: the total grows by 2, one for each platform, and not by 4.
  await record();
  const planned = await list('planned=true');
  assert.equal(planned.totalCount, before.totalCount + 2);
  // A planned recording takes up storage before anything has been recorded.
  assert.ok(planned.go.recordingTimeToUsed > before.go.recordingTimeToUsed);
  const detail = await client.get(`/v2/television/detail?scheduleId=${id}&lang=EN`);
  assert.deepEqual(
    detail.recordings.map((one: Json) => one.platform),
    ['go', 'iptv'],
  );

  // One second past the end turns the plan into a finished recording.
  await demo.control('POST', '/clock', { now: end + 1000 });
  await client.refresh();
  const done = await list('planned=false');
  assert.ok(
    done.items.some((one: Json) => one.schedule?.scheduleId === id && one.status === 'done'),
  );
  // Each platform has its own recording with its own id, so both ids are sent, joined by an
  // encoded comma.
  await client.get(
    `/television/deleteRecording?recordingIds=${detail.recordings.map((one: Json) => one.id).join('%2C')}`,
  );
  assert.deepEqual(
    (await client.get(`/v2/television/detail?scheduleId=${id}&lang=EN`)).recordings,
    [],
  );
});

test('an episode that was planned stays in the list while it is on air and when it has ended', async () => {
  const client = await demo.signIn('viewer');
  const list = async () => (await client.get('/v2/television/recordings?platform=go')).items;
  const [planned] = await list();
  // The same recording is looked at twice, one second after its start and one second after its
  // end: on air it still counts as planned.
  for (const [now, status] of [
    [planned.startTime + 1000, 'planned'],
    [planned.endTime + 1000, 'done'],
  ]) {
    await demo.control('POST', '/clock', { now });
    await client.refresh();
    const items: Json[] = await list();
    assert.equal(items.find(({ id }) => id === planned.id)?.status, status);
    // The list must begin with a recording that is still to start, so the one on air or finished
    // may not stand first.
    assert.deepEqual([items[0].status, items[0].startTime > now], ['planned', true]);
  }
});

test('a series is recorded with its coming episodes, and stopping leaves what is done', async () => {
  const client = await demo.signIn('empty');
  const { catalogue } = demo.backend;
  const today = catalogue.programmesOfDay(1, catalogue.dayOf(Date.now()));
  const evening = today.find(({ seriesId }) => seriesId === 501);
  // One second into the episode, so that the detail of channel 1 returns it as the programme on
  // air.
  await demo.control('POST', '/clock', { now: (evening?.start ?? 0) + 1000 });
  await client.refresh();
  const onAir = (await client.get('/v2/television/detail?channelId=1&lang=EN')).schedule;
  assert.equal(onAir.program.programValue.seriesId, 501);
  const { scheduleId } = onAir;
  await client.get(
    `/television/addProgramRecording?scheduleId=${scheduleId}&channelID=1&type=SERIES&storage=go`,
  );
  const list = async () =>
    (await client.get('/v2/television/recordings?platform=go&lang=EN')).items;
  assert.ok((await list()).length >= 2);
  // No programme may be planned twice, so the number of different programme ids equals the length
  // of the list.
  assert.equal(
    new Set((await list()).map((one: Json) => one.programId)).size,
    (await list()).length,
  );

  // `endTimeUTC` is ISO text and must be parsed; one millisecond later the first episode is done
  // while the others are still planned.
  await demo.control('POST', '/clock', { now: Date.parse(onAir.endTimeUTC) + 1 });
  await client.refresh();
  await client.post('/television/stopSeriesRecording?seriesId=501&storage=go');
  // Stopping takes away the episodes to come and keeps the finished one, which then needs a delete
  // of its own.
  assert.deepEqual(
    (await list()).map((one: Json) => one.schedule.scheduleId),
    [scheduleId],
  );
  await client.get('/television/deleteRecording?seriesId=501&storage=go');
  assert.deepEqual(await list(), []);
});

test('a platform that cannot record is refused on its own', async () => {
  const client = await demo.signIn('iptv');
  const { items } = await client.get(
    '/v2/television/channels?list=LIVE&channelIds=5&queryScope=NEXT&lang=EN',
  );
  const answer = await client.get(
    `/television/addProgramRecording?scheduleId=${items[0].next.id}&channelID=5&type=SIMPLE&storage=iptv,go`,
  );
  // The answer as a whole succeeds although one platform refused, so a client has to look at each
  // platform's own result.
  assert.equal(answer.success, true);
  assert.equal(answer.go.success, true);
  assert.equal(answer.iptv.success, false);
  assert.ok(answer.iptv.localizedMessage.length > 10);
});

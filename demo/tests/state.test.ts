/*
 * Checks what the back end remembers about accounts and devices: sessions, favourites, progress,
 * PINs, consents and read notices. Each test changes something through one request and reads it
 * back through another, often with a second client or after a token refresh, to show that the
 * change was stored and not merely echoed. All tests share one server, which is reset before each
 * of them. Where time matters, the clock is moved through `/control/clock`.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { type Json, startDemo } from './startDemo.ts';

const demo = await startDemo();
after(() => demo.close());
// The tests sign in to the same accounts and also move the clock, so without a reset the result of
// one would depend on those before it.
beforeEach(() => demo.control('POST', '/reset', {}));

const ids = (items: Json[]) => items.map(({ id }) => id);

test('a sign-in gives the user, a sign-out takes it back', async () => {
  const client = await demo.openClient();
  // An opened device has a token before anybody signs in; the missing `userInfo` is what marks a
  // guest.
  assert.equal(client.token.userInfo, undefined);
  assert.equal((await client.signIn('viewer', 'wrong')).success, false);
  assert.equal((await client.signIn('suspended')).errorCode, 'NO_ACTIVE_ACCOUNTS');

  // The nickname works in place of the login, but the default password would be built from it, so
  // the real one is given.
  const answer = await client.signIn('viewer-nick', 'viewer-pass');
  assert.equal(answer.token.userInfo.login, 'viewer');
  assert.equal((await client.refresh()).token.userInfo.login, 'viewer');
  assert.equal((await client.get('/v2/home/my-devices')).thisDevice.registered, true);
  // Signing out answers with a token again, one without a user. `post` does not store it in the
  // client.
  assert.equal((await client.post('/v2/auth/logout')).token.userInfo, undefined);
});

test('tokens expire by the clock, the refresh token does not', async () => {
  const client = await demo.signIn('hurried');
  // `expiresIn` is a point in time, so subtracting the present gives the time left, at most 8
  // seconds for this account.
  assert.ok(client.token.expiresIn - Date.now() <= 8_000);
  // Nine seconds ahead is past the limit of eight, so the token is out of date without any
  // waiting.
  await demo.control('POST', '/clock', { now: Date.now() + 9_000 });
  assert.equal((await client.get('/home/my-subscriptions')).errorCode, 'TOKEN_EXPIRED');
  // The refresh goes through although the access token sent with it has expired.
  await client.refresh();
  assert.equal((await client.get('/home/my-subscriptions')).success, true);
});

test('favourites belong to a device, are kept as sent, and come back with toDefault', async () => {
  const client = await demo.signIn('viewer');
  const { data } = await client.get('/v2/television/my-channel-maps');
  // An account has a map for each device; this one belongs to the device id that `signIn` uses by
  // default.
  const own = data.find((map: Json) => map.ottDevice?.dsid === 'test-device');
  assert.ok(own.order.includes(9999));

  const save = (query: string) =>
    client.get(`/television/saveCustomChMap?deviceGoId=${own.deviceGoId}&${query}`);
  // The order 9, 7 is not ascending, so a server that sorted the list would fail the check below.
  await save('order=9%2C7&toDefault=false');
  const favourites = async () =>
    (await client.get('/television/channelsBrief?list=favorites')).items.map(
      (channel: Json) => channel.channelId,
    );
  assert.deepEqual(await favourites(), [9, 7]);
  // An empty order with `toDefault=false` is a real choice and clears the list; only
  // `toDefault=true` brings the first order back.
  await save('order=&toDefault=false');
  assert.deepEqual(await favourites(), []);
  await save('order=&toDefault=true');
  const after = await client.get(`/v2/television/my-channel-maps?deviceId=${own.deviceGoId}`);
  assert.deepEqual(after.data[0].order, own.order);
});

test('a crowded account plays again once a device is deleted', async () => {
  const client = await demo.signIn('crowded');
  const play = () =>
    client.get(
      '/v2/television/stream-url?service=LIVE&id=1&name=Test&devtype=OTT_ANDROID&ecid=&drm=verimatrix',
    );
  // The refused request must not register the device either, as the next check shows.
  assert.equal((await play()).errorCode, 'DEVICE_MAX_LIMIT');
  const before = await client.get('/v2/home/my-devices');
  assert.equal(before.thisDevice.registered, false);

  // The devices come as a record and not as a list, hence `Object.values`; any one of them will
  // do.
  const [device]: Json[] = Object.values(before.smallScreenDevices);
  // Deleting twice must succeed both times, and the places left may still grow by 1 only.
  for (const _attempt of [1, 2])
    assert.equal((await client.get(`/home/deleteDevice?id=${device.id}`)).success, true);
  const after = await client.get('/v2/home/my-devices');
  assert.equal(after.remainingSmallScreenDevicesCount, before.remainingSmallScreenDevicesCount + 1);
  assert.match((await play()).url, /^http:/);
  // Nothing registered the device explicitly: playing a stream took the free place for it.
  assert.equal((await client.get('/v2/home/my-devices')).thisDevice.registered, true);
});

test('progress comes back with the next stream and leaves the list when watched', async () => {
  const client = await demo.signIn('empty');
  const send = (eventType: string, eventParams: object) =>
    client.post('/events', { created: new Date().toISOString(), eventType, eventParams });
  // The percentage is sent as text, and so are the ids below, but both must come back as numbers:
  // '51' as 51 and '1001' as 1001.
  const position = { completedInPercentage: '51', stopTimeInMillis: 305_000 };
  assert.equal(
    (await send('CONTINUE_WATCHING_VOD', { ...position, movieId: '1001' })).success,
    true,
  );

  const { items } = await client.get('/v2/television/continue-watching');
  assert.deepEqual([items[0].type, items[0].id, items[0].completedInPercentage], ['VOD', 1001, 51]);
  const stream = await client.get(
    '/v2/television/stream-url?id=1001&service=VOD&ecid=&drm=verimatrix',
  );
  // The stream answer holds just the position and not the percentage.
  assert.deepEqual(stream.continueWatchingInfo, { stopTimeInMillis: 305_000 });
  // This event alone removes the entry; the position needs no reset to zero.
  await send('WATCHED_MOVIE', { movieId: '1001' });
  assert.deepEqual((await client.get('/v2/television/continue-watching')).items, []);

  const onAir = (await client.get('/v2/television/detail?channelId=7&lang=EN')).schedule;
  // Progress in a programme on air is accepted but not listed until the programme has ended.
  await send('CONTINUE_WATCHING_SCHEDULE', { ...position, scheduleId: String(onAir.scheduleId) });
  assert.deepEqual(
    (await client.get('/v2/television/continue-watching')).items,
    [],
    'on air: kept out',
  );
  // One millisecond after the end the stored progress appears, now as an archive entry under the
  // schedule id.
  await demo.control('POST', '/clock', { now: Date.parse(onAir.endTimeUTC) + 1 });
  await client.refresh();
  const [entry] = (await client.get('/v2/television/continue-watching')).items;
  assert.deepEqual([entry.type, entry.id], ['ARCHIVE', onAir.scheduleId]);
});

test('PIN, parental control, nickname and language are kept for every device of the account', async () => {
  // Two devices of one account: what is changed on the phone is read on the tablet, so nothing can
  // pass by being kept per device.
  const phone = await demo.signIn('family', 'phone');
  const tablet = await demo.signIn('family', 'tablet');
  const isPin = async (pin: string) =>
    (await tablet.post(`/auth/parental-pin/validation?pin=${pin}`)).data;
  assert.equal(await isPin('0042'), true);
  // 42 and 0042 are the same number but not the same PIN, so PINs have to be compared as text with
  // their leading zeros.
  assert.equal((await phone.get('/auth/setParentalPin?oldPin=42&newPin=1111')).success, false);
  await phone.get('/auth/setParentalPin?oldPin=0042&newPin=1111');
  assert.deepEqual([await isPin('0042'), await isPin('1111')], [false, true]);
  // A reset by code does not ask for the old PIN.
  await phone.post('/auth/reset-pin?type=PARENTAL&code=123456&newPin=2222');
  assert.equal(await isPin('2222'), true);

  const locking = {
    enabled: true,
    rating: '15',
    lockUnratedContent: true,
    hideAdultChannels: false,
    lockAdultContent: true,
  };
  // The values are turned into strings for the query, yet the answer must give the flags back as
  // booleans, or `deepEqual` fails.
  await phone.post(
    `/v2/auth/parental-locking?${new URLSearchParams(Object.entries(locking).map(([name, value]) => [name, String(value)]))}`,
  );
  assert.deepEqual((await tablet.get('/v2/auth/parental-locking')).parentalLocking, locking);

  // The nickname belongs to the account 'viewer', and since it can be used to sign in, no second
  // account may take it.
  assert.equal((await phone.post('/v2/auth/profile', { nickname: 'viewer-nick' })).success, false);
  await phone.post('/v2/auth/profile', { nickname: 'clan' });
  const { languageSettings } = await phone.get('/home/language-settings');
  // The other settings are sent back unchanged, so that only the application language differs.
  await phone.post('/home/language-settings', { ...languageSettings, applicationLanguage: 'SK' });
  // The tablet sees the new nickname and language through a refresh, as `userInfo` travels with
  // the token.
  const { userInfo } = (await tablet.refresh()).token;
  assert.deepEqual([userInfo.nickname, userInfo.lang], ['clan', 'SK']);

  // A reset can be limited to one account. The tablet's session survives it, as its refresh still
  // answers with the user.
  await demo.control('POST', '/reset', { account: 'family' });
  assert.equal((await tablet.refresh()).token.userInfo.nickname, 'family-nick');
});

test('consents open the way to the partner and close the consent screen', async () => {
  const client = await demo.signIn('newcomer');
  const open = () => client.get('/vod/voyo/movies/2001/deeplink/small-screen');
  assert.equal((await open()).errorCode, 'NO_CONSENT');
  const { consentDefinitions } = await client.get(
    '/auth/template-consents?platform=VOYO&language=EN',
  );
  // Builds one answer for every definition on offer; the callback decides on each from the
  // definition itself.
  const choose = (value: (definition: Json) => boolean) => ({
    consents: consentDefinitions.map((one: Json) => ({ name: one.name, value: value(one) })),
  });
  // Having answered is not enough: with everything declined the partner stays closed.
  await client.post(
    '/auth/consents?platform=VOYO',
    choose(() => false),
  );
  assert.equal((await open()).errorCode, 'NO_CONSENT');
  // Agreeing to the mandatory consents suffices, while the optional ones are sent as declined.
  await client.post(
    '/auth/consents?platform=VOYO',
    choose(({ mandatory }) => mandatory),
  );
  assert.match((await open()).deeplinkUrl, /^https:/);
  assert.equal((await client.get('/vod/voyo/playouts')).consent, true);

  // Consents for the partner do not count as native ones, so the screen is still to be shown.
  assert.equal(client.token.userInfo.showNativeConsentsScreen, true);
  const native = await client.get('/auth/native-consents');
  const consents = native.consents.map(({ name }: Json) => ({ name, value: true }));
  await client.post('/auth/native-consents', { consents });
  // The flag is part of `userInfo`, so the client needs a new token to see the change.
  assert.equal((await client.refresh()).token.userInfo.showNativeConsentsScreen, false);
});

test('a notice that was read is gone', async () => {
  const client = await demo.signIn('newcomer');
  const list = async () => ids((await client.get('/v2/simple-notifications')).items);
  const [first, ...others] = await list();
  assert.equal(others.length, 2);
  await client.post(`/simple-notifications/${first}/mark-as-read`);
  // Marking the same notice again must do no harm: the other two stay, in the same order.
  await client.post(`/simple-notifications/${first}/mark-as-read`);
  assert.deepEqual(await list(), others);
});

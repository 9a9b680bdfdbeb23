// Before all that reads the device.
import '@/platform/testing';
import { createNoNetworkError } from '@/models/failures/failureKinds';
import type { StreamOptions } from '@/models/records/television';
import { playLive } from '@/models/rules/assetHelpers';
import { fakes } from '@/platform/testing';
import { SeekType } from '@/player/core';
import { makeArchived, makeFilm, makeProgramme } from '../testing';
import { createItemSession } from './itemSession';

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

function open({ stored = 0 } = {}) {
  const asked: StreamOptions[] = [];
  const answers: ((answer: object | Error) => void)[] = [];
  const showFailure = jest.fn();
  const sendEndEvent = jest.fn();
  const requests = createItemSession({
    api: {
      fetchStreamUrl: (options) => {
        asked.push(options);
        return new Promise((resolve, reject) => {
          answers.push((answer) =>
            answer instanceof Error ? reject(answer) : resolve(answer as never),
          );
        });
      },
      fetchContinueWatching: async () =>
        ({
          items: [{ getRawData: () => ({ type: 'VOD', id: 1001, stopTimeInMillis: stored }) }],
        }) as never,
    },
    getVideoProfile: () => 'p0',
    isContinueWatchingEnabled: () => stored > 0,
    showFailure,
    sendEndEvent,
  });
  const answer = async (index: number, result: object | Error = {}) => {
    await settle();
    const stream = { url: `stream ${index}`, timeshift: 60, continueWatchingInfo: null, ...result };
    answers[index]?.(result instanceof Error ? result : stream);
    await settle();
  };
  const getShown = () => {
    const { session, ...rest } = requests.store.getState();
    return { ...rest, url: session?.stream.streamUrl, item: session?.item };
  };
  return { requests, asked, answer, getShown, showFailure, sendEndEvent };
}

test('of two channels the newest one plays, whichever answer comes first', async () => {
  const { requests, answer, getShown, showFailure } = open();
  const next = makeProgramme({ id: 101, channelId: 8 });
  void requests.start({ item: makeProgramme() });
  void requests.start({ item: next });
  await answer(1);
  await answer(0);
  expect(getShown()).toMatchObject({ url: 'stream 1', item: next, isLoading: false });

  // Nor may an old failure show a dialog over it.
  void requests.start({ item: makeProgramme() });
  void requests.start({ item: next });
  await answer(2, new Error('late'));
  expect(showFailure).not.toHaveBeenCalled();
  expect(getShown()).toMatchObject({ url: 'stream 1', isLoading: false, modalDisplayed: false });
});

test('the next programme of a channel takes over its stream; timeshift always gets its own', async () => {
  const { requests, asked, answer, getShown } = open();
  void requests.start({ item: makeProgramme() });
  await answer(0);
  const next = makeProgramme({ id: 101 });
  await requests.start({ item: next });
  expect(asked).toHaveLength(1);
  expect(getShown()).toMatchObject({ url: 'stream 0', item: next, isLoading: false });

  // Recording it must not keep pause and play from working.
  const recorded = makeProgramme({ id: 101 });
  await requests.start({ item: recorded, isLiveRecording: true });
  expect(getShown().item).toBe(recorded);
  for (const index of [1, 2]) {
    const isThere = requests.getStreamData(5000, 'ARCHIVE', SeekType.UTC);
    await answer(index);
    expect(await isThere).toBe(true);
    expect(getShown().url).toBe(`stream ${index}`);
  }
  expect(asked[1]).toMatchObject({ service: 'ARCHIVE', id: 101, startTime: 5000 });
  expect(requests.store.getState().session?.stream.startPositionType).toBe(SeekType.UTC);
});

test('what the back end says is on air plays live, by whatever clock', async () => {
  const { requests, asked } = open();
  void requests.start({ item: makeArchived() });
  await settle();
  void requests.start({ item: playLive(makeArchived()) });
  await settle();
  expect(asked).toMatchObject([
    { service: 'ARCHIVE', id: 90 },
    { service: 'LIVE', id: 7 },
  ]);
});

test('a programme asked for again while its stream is on the way keeps that request', async () => {
  const { requests, asked, answer, getShown } = open();
  void requests.start({ item: makeProgramme() });
  const detailed = makeProgramme();
  await requests.start({ item: detailed, isLiveRecording: true });
  await answer(0);
  expect(asked).toHaveLength(1);
  expect(getShown()).toMatchObject({ url: 'stream 0', item: detailed });
});

test.each([
  ['a programme', makeArchived, 'ARCHIVE', SeekType.UTC],
  ['a film', makeFilm, 'VOD', SeekType.TIMESHIFT],
])('%s that rewinds to its start', async (_, make, service, startPositionType) => {
  const { requests, asked, answer } = open();
  void requests.start({ item: make(), shouldRewindToStart: true });
  await answer(0);
  expect(asked[0]).toMatchObject({ service, startTime: 0 });
  expect(requests.store.getState().session?.stream).toMatchObject({
    startTime: 0,
    startPositionType,
  });
});

test('who stopped in the middle is asked, beside the request for the stream', async () => {
  const { requests, asked, answer, getShown, sendEndEvent } = open({ stored: 600_000 });
  void requests.start({ item: makeFilm() });
  await answer(0);
  expect(getShown().continueWatchingData).toMatchObject({ stopTimeInMillis: 600_000 });
  void requests.onContinueWatching();
  // Until the answer, the stream from the beginning must not play.
  await settle();
  expect(getShown()).toMatchObject({ isLoading: true, continueWatchingData: expect.anything() });
  await answer(1);
  expect(asked[1]).toMatchObject({ startTime: 600_000 });
  expect(getShown()).toMatchObject({ continueWatchingData: undefined, url: 'stream 1' });
  // On the scale of the reports, which count the advertisements.
  expect(requests.store.getState().session?.stream).toMatchObject({
    startTime: 600_000,
    startPositionType: SeekType.CURRENT_TIME,
  });

  void requests.start({ item: makeFilm() });
  await answer(2);
  requests.onRestart();
  expect(getShown()).toMatchObject({ continueWatchingData: undefined, url: 'stream 2' });
  expect(sendEndEvent).toHaveBeenCalledWith('vod', 1001);
});

test('a refusal is told once and does not keep the viewer from trying again', async () => {
  const { requests, asked, answer, getShown, showFailure } = open();
  void requests.start({ item: makeFilm() });
  await answer(0, new Error('no package'));
  expect(getShown()).toMatchObject({ modalDisplayed: true, isLoading: false, url: undefined });
  void requests.start({ item: makeFilm() });
  await answer(1);
  expect(showFailure).toHaveBeenCalledTimes(1);
  expect(asked).toHaveLength(2);
  expect(getShown()).toMatchObject({ modalDisplayed: false, url: 'stream 1' });
  await requests.start({ item: makeFilm(), offline: true });
  expect(showFailure).toHaveBeenCalledTimes(2);
  expect(getShown().modalDisplayed).toBe(true);
});

test('after the end no answer counts', async () => {
  const { requests, answer, getShown, showFailure } = open();
  void requests.start({ item: makeFilm() });
  await settle();
  requests.end();
  await answer(0, new Error('too late'));
  expect(showFailure).not.toHaveBeenCalled();
  expect(getShown().url).toBeUndefined();
});

test('without the network the stream is asked for once it is back, if it is still wanted', async () => {
  const { requests, asked, answer, getShown, showFailure } = open();
  const item = makeFilm();
  fakes.network.setConnection('none');
  void requests.start({ item });
  await answer(0, createNoNetworkError());
  expect(getShown()).toMatchObject({ isLoading: true, modalDisplayed: false });
  fakes.network.setConnection('wifi');
  await answer(1);
  expect(getShown()).toMatchObject({ url: 'stream 1', isLoading: false });

  fakes.network.setConnection('none');
  void requests.start({ item: makeFilm(1002) });
  await answer(2, createNoNetworkError());
  requests.end();
  fakes.network.setConnection('wifi');
  await settle();
  expect(asked).toHaveLength(3);
  expect(showFailure).not.toHaveBeenCalled();
});

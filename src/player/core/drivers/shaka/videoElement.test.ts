import { VideoElement } from './videoElement';

test.each([
  [
    'moves, whatever the engine says, and is told of when it stops',
    1,
    ['canplay', 'playing', 'waiting'],
  ],
  ['is held by the engine until there is a reserve', 0, ['playing']],
])('a picture %s', (_, playbackRate, expected) => {
  const state = { paused: false, readyState: 4, HAVE_FUTURE_DATA: 3, playbackRate };
  const video = Object.assign(new EventTarget(), state);
  const events: string[] = [];
  const element = new VideoElement(video as never, ({ type }) => events.push(type));
  element.setBuffering(true);
  video.dispatchEvent(new Event('playing'));
  video.readyState = 2;
  video.dispatchEvent(new Event('waiting'));
  expect(events).toEqual(expected);
});

test('play after a seek to the end leads to what comes next, and only then to the beginning', () => {
  const play = jest.fn(async () => {});
  const video = Object.assign(new EventTarget(), { ended: true, play });
  const events: string[] = [];
  const element = new VideoElement(video as never, ({ type }) => events.push(type));
  element.seek(60_000);
  element.play();
  expect([events, play.mock.calls.length]).toEqual([['ended'], 0]);
  element.play();
  expect([events, play.mock.calls.length]).toEqual([['ended'], 1]);
});

test('nothing listens to the casting of an element that has ended, however late it comes', () => {
  const remote = new EventTarget();
  const video = Object.assign(new EventTarget(), { remote }) as HTMLVideoElement;
  const report = jest.fn();
  const element = new VideoElement(video, report);
  const [early, late] = [jest.fn(), jest.fn()];
  const connect = () => remote.dispatchEvent(new Event('connect'));
  remote.addEventListener('connect', early);
  connect();
  expect(report).toHaveBeenCalledWith({ type: 'casting', active: true });

  element.end();
  remote.addEventListener('connect', late);
  connect();
  expect([early, late, report].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
});

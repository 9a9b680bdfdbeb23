import { VideoElement } from './videoElement';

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

import { pageHistory } from '.';

/** The browser makes a step when it finds time. */
async function until(isTrue: () => boolean) {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 5));
}

const pageSteps = jest.fn();

beforeEach(() => {
  window.addEventListener('popstate', pageSteps);
  history.replaceState({ id: 'page' }, '', '/page');
});
afterEach(() => {
  window.removeEventListener('popstate', pageSteps);
  pageSteps.mockClear();
});

test('a held step calls back once, and the pages do not hear of it', async () => {
  const { length } = history;
  const onBack = jest.fn();
  const release = pageHistory.holdBack(onBack);
  // Nor does a swipe over a picture count as a step.
  expect(document.body.style.overscrollBehaviorX).toBe('none');
  history.back();
  await until(() => onBack.mock.calls.length > 0);
  release();
  await pageHistory.whenFree();
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(document.body.style.overscrollBehaviorX).toBe('');
  expect(pageSteps).not.toHaveBeenCalled();
  expect(history.length).toBe(length + 1);
});

test('a step that was given up leaves the next one to the pages', async () => {
  history.pushState({ id: 'other' }, '', '/other');
  const onBack = jest.fn();
  pageHistory.holdBack(onBack)();
  // Held again before the browser has made the step.
  const release = pageHistory.holdBack(onBack);
  await pageHistory.whenFree();
  release();
  await pageHistory.whenFree();
  expect(history.state).toMatchObject({ id: 'other', heldSteps: 0 });
  history.back();
  await until(() => pageSteps.mock.calls.length > 0);
  expect(history.state).toEqual({ id: 'page' });
  expect(pageSteps).toHaveBeenCalledTimes(1);
  expect(onBack).not.toHaveBeenCalled();
});

test('steps are left one after the other, below other pages too', async () => {
  history.pushState({ id: 'settings' }, '', '/settings');
  const left: string[] = [];
  let isCovered = false;
  const hold = (name: string) =>
    pageHistory.holdBack(() => left.push(name), { isCovered: () => isCovered });
  const releaseDetail = hold('detail');
  hold('dialog');
  history.back();
  await until(() => left.length === 1);

  isCovered = true;
  history.pushState({ id: 'cover' }, '', '/cover');
  history.back();
  await until(() => pageSteps.mock.calls.length > 0);
  // As the navigation library does with the entry of a page that comes back.
  history.replaceState({ id: 'settings' }, '');
  isCovered = false;
  expect(left).toEqual(['dialog']);

  // Given up from below, a step leaves the one above it in force.
  hold('another dialog');
  releaseDetail();
  await pageHistory.whenFree();
  history.back();
  await until(() => left.length === 2);
  expect(left).toEqual(['dialog', 'another dialog']);
  expect(pageSteps).toHaveBeenCalledTimes(1);
  history.back();
  await until(() => pageSteps.mock.calls.length > 1);
  expect(history.state).toEqual({ id: 'page' });
});

describe('a held step that nobody holds any more leads back to its page', () => {
  beforeEach(() => history.pushState({ id: 'other' }, '', '/other'));

  test('when the viewer goes forwards to it', async () => {
    const onBack = jest.fn();
    const release = pageHistory.holdBack(onBack);
    history.back();
    await until(() => onBack.mock.calls.length > 0);
    release();
    const stepBack = jest.spyOn(history, 'go');
    history.forward();
    await until(() => stepBack.mock.calls.length > 0);
    await pageHistory.whenFree();
    expect(history.state).toMatchObject({ id: 'other', heldSteps: 0 });
    expect(pageSteps).not.toHaveBeenCalled();
  });

  test('which the pages hear of when the viewer comes from another one', async () => {
    const release = pageHistory.holdBack(() => {});
    history.go(-2);
    await until(() => pageSteps.mock.calls.length === 1);
    release();
    history.go(2);
    await until(() => pageSteps.mock.calls.length === 2);
    expect(history.state).toMatchObject({ id: 'other', heldSteps: 0 });
  });

  test('when it is loaded anew', async () => {
    history.pushState({ id: 'other', heldSteps: 1 }, '');
    history.pushState({ id: 'other', heldSteps: 2 }, '');
    let reloaded = pageHistory;
    jest.isolateModules(() => {
      reloaded = require('.').pageHistory;
    });
    await reloaded.whenFree();
    expect(history.state).toEqual({ id: 'other' });
    expect(pageSteps).not.toHaveBeenCalled();
  });
});

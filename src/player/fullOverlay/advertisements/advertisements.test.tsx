import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SECOND } from '@/base/time/units';
import { KitHost } from '@/kit/testing/KitHost';
import { TimelineSsaiManager } from '../../ads/TimelineSsaiManager';
import { setUpPlayer } from '../../core/testing';
import { AdCountdown } from './AdCountdown';
import { SkipAdButton } from './SkipAdButton';

const LENGTH = 600 * SECOND;
/** The second follows while the first still plays its last seconds. */
const ADS = [
  { start: 30, end: 50, skipOffset: 40 },
  { start: 52, end: 60, skipOffset: -1 },
].map(({ start, end, skipOffset }) => ({
  type: 'advertisement' as const,
  start: start * SECOND,
  end: end * SECOND,
  skipOffset: skipOffset * SECOND,
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function setUp() {
  const stream = { duration: LENGTH, seekable: { start: 0, end: LENGTH } };
  const { player, driver } = setUpPlayer(
    () => stream,
    { source: { url: 'film', timeline: ADS }, autoPlay: false },
    [(one) => new TimelineSsaiManager(one)],
  );
  await player.load();
  render(
    <KitHost>
      <AdCountdown playerInstance={player} />
      <SkipAdButton playerInstance={player} />
    </KitHost>,
  );
  return { driver, playTo: (seconds: number) => act(() => driver.moveTo(seconds * SECOND)) };
}

const readTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('an advertisement is announced, then tells how long it can not be skipped', async () => {
  const { driver, playTo } = await setUp();
  const shown = [25, 25.8, 29.7, 30, 32.5, 39.9, 40, 49, 50, 53].map((seconds) => {
    playTo(seconds);
    return [seconds, ...readTexts()];
  });
  expect(shown).toEqual([
    [25],
    [25.8, 'Advertisement in 5'],
    [29.7, 'Advertisement in 1'],
    [30, 'Skip in 10'],
    [32.5, 'Skip in 8'],
    [39.9, 'Skip in 1'],
    [40, 'Skip ads'],
    [49, 'Skip ads'],
    [50, 'Advertisement in 2'],
    [53],
  ]);
  expect(driver.seeks).toEqual([]);
});

test('the button skips once it may; only what was watched is not announced again', async () => {
  const { driver, playTo } = await setUp();
  playTo(30);
  fireEvent.press(screen.getByText('Skip in 10'));
  expect(driver.seeks).toEqual([]);
  playTo(41);
  fireEvent.press(screen.getByText('Skip ads'));
  expect(driver.seeks).toEqual([50 * SECOND]);
  await act(() => jest.advanceTimersByTimeAsync(1));
  playTo(26);
  expect(readTexts()).toEqual(['Advertisement in 4']);
  for (const seconds of [30, 35, 40, 45, 50, 26]) playTo(seconds);
  expect(readTexts()).toEqual([]);
});

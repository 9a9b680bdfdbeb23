// What drawing costs: a rail of tiles, the styles of the kit theme, and a long list of choices.
import { render, screen } from '@testing-library/react-native';
import { countStyleRecords } from '@/kit/testing/rail';
import { getFont, mockTheme } from '@/kit/theme';
import { NavigationPicker } from '@/ui';

const RUNS = 20;
const LOOK_UPS = 10_000;
const EPISODES = Array.from({ length: 500 }, (_, value) => ({ value, title: `Episode ${value}` }));

const print = (name: string, value: string) => process.stdout.write(`${name.padEnd(60)}${value}\n`);

/**
 * Each run is timed on its own and must be synchronous: a promise that it returned would not be
 * awaited.
 */
function medianTime(run: () => unknown): number {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  // RUNS has to stay even: 20 gives index 10, the upper of the two middle times, but 21 would give
  // index 10.5, which finds nothing and reports 0.
  return times.sort((a, b) => a - b)[RUNS / 2] ?? 0;
}

test('styles', () => {
  const first = countStyleRecords(4);
  const added = countStyleRecords(50) - first;
  print("Style records of a rail's first 4 tiles", `${first}`);
  print('Style records added by scrolling to its 50th tile', `${added} (limit 0)`);
  expect(added).toBe(0);

  const theme = mockTheme();
  const time = medianTime(() => {
    // One look-up is too short for the clock, so a run takes 10,000. If they last 5 ms together,
    // the line below prints 0.50 µs for each.
    for (let count = 0; count < LOOK_UPS; count += 1) getFont(theme, 'body1');
  });
  print('Font style from the theme', `${((time / LOOK_UPS) * 1000).toFixed(2)} µs`);
});

test('list of choices', () => {
  const open = (items: typeof EPISODES, value: number) =>
    render(
      <NavigationPicker
        isDisplayed
        items={items}
        selectedItem={{ value }}
        onSelect={() => {}}
        onClose={() => {}}
      />,
    );
  const short = medianTime(() => open(EPISODES.slice(0, 20), 10));
  const long = medianTime(() => open(EPISODES, 400));
  // `screen` shows the latest render, so these are rows of the long list, not of the short one.
  const rows = screen.getAllByText(/^Episode/).length;
  print('Opening a list of 20 rows', `${short.toFixed(1)} ms`);
  print('Opening a list of 500 at its 400th row', `${long.toFixed(1)} ms, ${rows} rows drawn`);
  expect(screen.getByText('Episode 400')).toBeTruthy();
});

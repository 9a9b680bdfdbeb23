/*
 * Draws the three time labels together for one fake stream and compares their exact texts. In each
 * case `showLabels` loads a player over the fake driver, moves the position, renders the labels
 * inside a player context and returns them as start, length, rest. The clock is set to twenty
 * minutes after the programme's start, since live texts depend on the current time.
 */
import { render, screen } from '@testing-library/react-native';
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import { KitHost } from '@/kit/testing/KitHost';
import type { FakeStream } from '../../core/drivers/fake/fakeDriver';
import { setUpPlayer } from '../../core/testing';
import { PlayerUIContext, PlayerUIState } from '../../overlayState/overlayState';
import { Duration } from './Duration';
import { ElapsedTime } from './ElapsedTime';
import { RemainingTime } from './RemainingTime';

/**
 * Made from local parts because the labels write local clock time, so 20:00 comes out in whatever
 * time zone the test runs.
 */
const EVENING = new Date(2024, 4, 6, 20).getTime();
const PROGRAMME = { programStart: EVENING, programEnd: EVENING + HOUR };
const FILM = { duration: 1.5 * HOUR, seekable: { start: 0, end: 1.5 * HOUR } };
/**
 * The window ends at HOUR, which is the live edge; a position of 55 minutes lies 5 minutes behind
 * it.
 */
const LIVE = { live: true, seekable: { start: 0, end: HOUR } };

beforeEach(() => jest.useFakeTimers({ now: EVENING + 20 * MINUTE }));
afterEach(() => jest.useRealTimers());

async function showLabels(
  stream: FakeStream,
  position: number,
  {
    metadata = {},
    ...inputs
  }: { metadata?: object; showHours?: 'auto'; formatString?: (text: string) => string } = {},
  isVolumeOpened = false,
) {
  const options = { source: { url: 'film', metadata }, autoPlay: false };
  const { player, driver } = setUpPlayer(() => stream, options);
  await player.load();
  driver.moveTo(position);
  render(
    <KitHost>
      <PlayerUIContext value={{ state: { ...PlayerUIState, isVolumeOpened }, dispatch: () => {} }}>
        <ElapsedTime playerInstance={player} {...inputs} />
        <Duration playerInstance={player} {...inputs} />
        <RemainingTime playerInstance={player} {...inputs} />
      </PlayerUIContext>
    </KitHost>,
  );
  // Length and rest share one test id when drawn for the same stream, so only their order in the
  // tree tells them apart.
  const ends = screen.getAllByTestId(stream.live ? 'player_live_time' : 'player_total_time');
  return [screen.getByTestId('elapsed_time'), ...ends];
}

// With the stream's clock, 19:20 plus 55 minutes is 20:15; without it, now less the delay is 20:20
// - 0:05 = 20:15. Both leave 45 minutes until 21:00. The badge stands from 1500 ms before the edge
// on, so 2 seconds are still counted and 1 second is not.
test.each<[string, FakeStream, number, object, string[]]>([
  ['a film', FILM, 10 * MINUTE, {}, ['00:10:00', '01:30:00', '- 01:20:00']],
  [
    'a film with hours where they count',
    FILM,
    10 * MINUTE,
    { showHours: 'auto' },
    ['10:00', '01:30:00', '- 01:20:00'],
  ],
  [
    'a programme on air, by the clock of the stream',
    { ...LIVE, zeroInstant: EVENING - 40 * MINUTE },
    55 * MINUTE,
    { metadata: PROGRAMME },
    ['20:00', '21:00', '- 00:45:00'],
  ],
  [
    'the same without a clock: now stands for the live edge',
    LIVE,
    55 * MINUTE,
    { metadata: PROGRAMME },
    ['20:00', '21:00', '- 00:45:00'],
  ],
  ['live without a programme', LIVE, HOUR - 2 * SECOND, {}, ['20:19', 'LIVE', '- 00:00:02']],
  ['at the live edge', LIVE, HOUR - SECOND, {}, ['20:19', 'LIVE', '- LIVE']],
  [
    'with a form of its own',
    LIVE,
    HOUR,
    { formatString: (text: string) => `(${text})` },
    ['20:20', 'LIVE', '(LIVE)'],
  ],
])('%s', async (_name, stream, position, inputs, texts) => {
  const labels = await showLabels(stream, position, inputs);
  expect(labels.map(({ props }) => props.children)).toEqual(texts);
});

test('all labels give way to the volume control', async () => {
  const labels = await showLabels(FILM, 0, {}, true);
  // Hidden labels stay in the tree; only their opacity changes.
  for (const label of labels) expect(label).toHaveStyle({ opacity: 0 });
});

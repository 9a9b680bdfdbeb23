import { render, screen } from '@testing-library/react-native';
import { mockTheme } from '../../theme/mockTheme';
import { AssetLabel, getAssetLabelStyles } from '../AssetLabel';
import { getProgressBarStyles } from '../progressBar';
import { getGradientVectors } from './body/gradientVectors';
import { channelOverlayStyles, getViewStyle } from './parts/channelOverlayStyles';
import { getNumberOfLines } from './parts/numberOfLines';
import { PackshotTitle } from './parts/PackshotTitle';

const theme = mockTheme();

test.each([
  ['exactly sixteen.', 'exactly sixteen.'],
  ['seventeen letters', 'seventeen letter…'],
  ['first line\nand a long second one', 'first line\nand a long second one'],
])('label %j', (text, shown) => {
  render(<AssetLabel text={text} />);
  expect(screen.getByText(shown)).toBeTruthy();
});

test('a label takes its colours from the theme unless it has its own', () => {
  const { labelPrimary, textPrimary } = theme.color;
  const own = getAssetLabelStyles(theme, { backgroundColor: 'red', textStyles: { fontSize: 9 } });
  expect(getAssetLabelStyles(theme).container.backgroundColor).toBe(labelPrimary);
  expect([own.container.backgroundColor, own.text.color]).toEqual(['red', textPrimary]);
});

test('a bar: empty by default, live or accented, in colours of its own', () => {
  const { progressBarAccent, progressBarLive, progressBarBackground } = theme.color;
  const read = (...inputs: Parameters<typeof getProgressBarStyles>) => {
    const { track, progress } = getProgressBarStyles(...inputs);
    return [progress.width, progress.backgroundColor, track.backgroundColor, track.bottom];
  };
  expect(read(theme)).toEqual(['0%', progressBarAccent, progressBarBackground, 10]);
  expect(read(theme, 0.25, true)).toEqual(['25%', progressBarLive, progressBarBackground, 10]);
  expect(read(theme, 1.5, true, { bottom: 3 }, 'red', undefined, 'blue')).toEqual([
    '150%',
    'red',
    'blue',
    3,
  ]);
});

test('a logo in the corner stands above the bar', () => {
  const sheet = channelOverlayStyles(theme);
  const place = (isBig: boolean, orientation: string, hasBar: boolean) =>
    getViewStyle(isBig, orientation, hasBar, sheet);
  expect(place(false, 'landscape', true)).toBe(sheet.landscapeLogoLive);
  expect(place(false, 'portrait', false)).toBe(sheet.portraitLogo);
  expect([place(true, 'portrait', true), place(false, 'square', true)]).toEqual([{}, {}]);
});

test.each([
  ['portrait', true, true, 0, 9],
  ['portrait', true, false, 8, 3],
  ['landscape', true, true, 8, 3],
  ['landscape', false, true, 0, 1],
])(
  '%s, over %p, highlighted %p, subtitle of %p: %p lines',
  (orientation, isOver, isHigh, length, lines) => {
    expect(getNumberOfLines(orientation, isOver, isHigh, length)).toBe(lines);
  },
);

test.each([
  ['linear-gradient(90deg, red, blue)', { x: 0, y: 0.5 }, { x: 1, y: 0.5 }],
  ['linear-gradient(0deg, rgba(0,0,0,1), blue)', { x: 0.5, y: 1 }, { x: 0.5, y: 0 }],
  ['linear-gradient(180deg, red, blue)', { x: 0.5, y: 0.5 }, { x: 0.5, y: 1 }],
  ['red', { x: 0.5, y: 0.5 }, { x: 0.5, y: 1 }],
])('%s', (color, vectorStart, vectorEnd) => {
  expect(getGradientVectors({ color })).toEqual({ vectorStart, vectorEnd });
});

test('texts of a tile: channels have no second line, and that of an episode is a duration', () => {
  const inputs = { title: 'Title', subtitle: '45 m', infoTestId: 'episode_1' };
  render(<PackshotTitle {...inputs} isEpisode bottomDescription="More" />);
  expect(screen.getByTestId('episode_1_duration').props.children).toBe('45 m');
  expect(screen.getByText('More')).toBeTruthy();
  render(<PackshotTitle {...inputs} isChannel time="20:00" />);
  expect(screen.getByText('20:00')).toBeTruthy();
  expect(screen.queryByText('45 m')).toBeNull();
});

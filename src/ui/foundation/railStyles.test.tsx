/*
 * Checks that a longer rail needs no more distinct style objects than a short one. It draws a
 * number of tiles under one theme, gathers the style objects that reached the platform's
 * components, and compares the count for 50 tiles with that for 4.
 */
import { render, screen } from '@testing-library/react-native';
import { Text as PlatformText, View as PlatformView, TouchableOpacity } from 'react-native';
import { ActionButton, KitProgressBar } from './kit';
import { getFont, KitThemeProvider, mockTheme, useTheme } from './theme';
import { getMargins } from './theme/boxStyles';
import { createThemedStyles } from './theme/createThemedStyles';
import { Image, Interactable, Text, View } from './zindars';

const TILES = 50;
const VISIBLE_TILES = 4;
const MARGINS = getMargins();

const getTileStyles = createThemedStyles(({ color }, theme) => ({
  tile: { width: 160, backgroundColor: color.darker1 },
  title: { ...getFont(theme, 'h5'), color: color.textPrimary },
}));

/**
 * Odd tiles have a picture source and even ones none, so tiles 0 to 3 already cover both cases.
 */
function Tile({ index }: { index: number }) {
  const { theme } = useTheme();
  const styles = getTileStyles(theme);
  return (
    <Interactable style={styles.tile} onPress={() => {}}>
      <Image source={index % 2 ? `${index}.jpg` : undefined} style={styles.tile}>
        <ActionButton title="Play" />
      </Image>
      <View style={MARGINS}>
        <Text style={[getFont(theme, 'body2'), styles.title]}>{`Film ${index}`}</Text>
      </View>
      <KitProgressBar styles={{ track: { height: 4 } }} />
    </Interactable>
  );
}

function collectRecords(style: unknown, records: Set<unknown>): void {
  if (Array.isArray(style)) {
    for (const part of style) {
      collectRecords(part, records);
    }
  } else if (style) {
    // The set compares by identity: two equal objects built separately count as two.
    records.add(style);
  }
}

/** Every style record that the primitives handed to the platform for this many tiles. */
function countStyleRecords(tiles: number): number {
  render(
    <KitThemeProvider theme={theme}>
      {Array.from({ length: tiles }, (_, index) => (
        <Tile key={index} index={index} />
      ))}
    </KitThemeProvider>,
  );
  const drawn = screen.UNSAFE_root.findAll(
    ({ type, parent }) =>
      ([PlatformView, PlatformText, TouchableOpacity] as unknown[]).includes(type) &&
      ([View, Text, Interactable] as unknown[]).includes(parent?.type),
  );
  // Without this floor a search that found nothing would give 0 for both runs, and the test would
  // pass. Four tiles must give more than 32 elements.
  expect(drawn.length).toBeGreaterThan(tiles * 8);
  const records = new Set();
  for (const { props } of drawn) {
    collectRecords(props.style, records);
  }
  return records.size;
}

/**
 * Both runs share this one object, so a difference in the counts cannot come from a second theme.
 */
const theme = mockTheme();

test('a rail scrolled to its end draws with the style records of its first tiles', () => {
  expect(countStyleRecords(TILES)).toBe(countStyleRecords(VISIBLE_TILES));
});

/*
 * Measures how many separate style objects a rail of tiles hands to the platform. It draws the
 * tiles from the kit's components, picks out the platform elements right below the kit's
 * primitives and gathers their styles in a set. Comparing the results for different numbers of
 * tiles shows whether tiles share their styles.
 */
import { render, screen } from '@testing-library/react-native';
import { Text as PlatformText, View as PlatformView, TouchableOpacity } from 'react-native';
import { ActionButton, KitProgressBar } from '../controls';
import { Image, Interactable, Text, View } from '../primitives';
import { getFont, KitThemeProvider, mockTheme, useTheme } from '../theme';
import { getMargins } from '../theme/boxStyles';
import { createThemedStyles } from '../theme/createThemedStyles';

/**
 * Made once for the module, so that all tiles pass the same object and it adds one record at most.
 */
const MARGINS = getMargins();
const theme = mockTheme();

const getTileStyles = createThemedStyles(({ color }, theme) => ({
  tile: { width: 160, backgroundColor: color.darker1 },
  title: { ...getFont(theme, 'h5'), color: color.textPrimary },
}));

function Tile({ title, picture }: { title: string; picture?: string }) {
  const { theme } = useTheme();
  const styles = getTileStyles(theme);
  return (
    <Interactable style={styles.tile} onPress={() => {}}>
      <Image source={picture} style={styles.tile}>
        <ActionButton title="Play" />
      </Image>
      <View style={MARGINS}>
        <Text style={[getFont(theme, 'body2'), styles.title]}>{title}</Text>
      </View>
      <KitProgressBar styles={{ track: { height: 4 } }} />
    </Interactable>
  );
}

/**
 * Style arrays may be nested and hold empty entries, which are skipped. The set compares by
 * identity: two equal objects made separately count as two.
 */
function collectRecords(style: unknown, records: Set<unknown>): void {
  if (Array.isArray(style)) {
    for (const part of style) {
      collectRecords(part, records);
    }
  } else if (style) {
    records.add(style);
  }
}

/** Draws a rail of film tiles and counts the style records that the platform was given for it. */
export function countStyleRecords(tiles: number): number {
  // Odd tiles get a picture and even ones none, so from two tiles on both kinds are drawn.
  const titles = Array.from({ length: tiles }, (_, index) => `Film ${index}`);
  render(
    <KitThemeProvider theme={theme}>
      {titles.map((title, index) => (
        <Tile key={title} title={title} picture={index % 2 ? `${index}.jpg` : undefined} />
      ))}
    </KitThemeProvider>,
  );
  // The parent check leaves out platform elements that are not drawn directly by one of the three
  // primitives.
  const drawn = screen.UNSAFE_root.findAll(
    ({ type, parent }) =>
      ([PlatformView, PlatformText, TouchableOpacity] as unknown[]).includes(type) &&
      ([View, Text, Interactable] as unknown[]).includes(parent?.type),
  );
  const records = new Set();
  for (const { props } of drawn) {
    collectRecords(props.style, records);
  }
  return records.size;
}

import { StyleSheet, Text, type TextProps } from 'react-native';
import { Theme } from '@/base/theme';

interface FittedTextProps extends TextProps {
  children: string;
  /** How many letters a line has room for at the full size. */
  fullSizeLength: number;
}

/** How much a text may shrink before it is cut; a word breaks only where it would be too small to read. */
const SMALLEST_SCALE = 0.65;
const SMALLEST_SCALE_OF_WORDS = 0.45;

const styles = StyleSheet.create({ cut: { maxWidth: '100%' } });

/** On several lines the longest word counts, which would be broken otherwise. */
const getLineLength = (text: string, lines: number): number =>
  lines === 1 ? text.length : Math.max(...text.split(/\s+/).map((word) => word.length));

/**
 * A text whose size follows its length, so that a long one is seen whole. Phones can't be told to
 * shrink a text to its box: Android goes down to 4 points before it cuts one.
 */
export function FittedText({
  children,
  fullSizeLength,
  numberOfLines = 1,
  style,
  ...rest
}: FittedTextProps) {
  const { fontSize = Theme.fontSizes.button } = StyleSheet.flatten(style) ?? {};
  const scale = fullSizeLength / getLineLength(children, numberOfLines);
  const smallest = numberOfLines === 1 ? SMALLEST_SCALE : SMALLEST_SCALE_OF_WORDS;
  const fitted = Math.floor(fontSize * Math.min(1, Math.max(scale, smallest)) * 10) / 10;
  return (
    <Text {...rest} numberOfLines={numberOfLines} style={[styles.cut, style, { fontSize: fitted }]}>
      {children}
    </Text>
  );
}

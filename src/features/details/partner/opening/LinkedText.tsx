/*
 * Draws the parts from readLinkMarkup as nested texts, so links flow within the line. Only parts
 * with a target get link props and the link style; the start serves as key because labels can
 * repeat.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { makeLinkProps } from '@/ui/htmlText';
import { readLinkMarkup } from './linkMarkup';

const styles = StyleSheet.create({
  link: { color: Theme.primaryLinkColor, textDecorationLine: 'underline' },
});

/** A partner's text with its links. */
export const LinkedText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Text style={style}>
    {readLinkMarkup(text).map((part) => (
      <Text
        key={part.start}
        {...(part.target ? { ...makeLinkProps(part.target), style: styles.link } : null)}
      >
        {part.text}
      </Text>
    ))}
  </Text>
);

import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { replaceBrWithNewline, t } from '@/base/translations';
import { isWebBased } from '@/kit/runtime/buildValues';

export interface ExpandableTextProps {
  text: string;
  maxCharacters?: number;
  expandTitle?: string;
  condenseTextTitle?: string;
  style?: StyleProp<TextStyle>;
  expanded?: boolean;
}

const DEFAULT_MAX_CHARACTERS = 200;

// Only a link with an address can be reached with the keyboard of a browser.
const LINK_ADDRESS = isWebBased ? { href: '#' } : {};

const styles = StyleSheet.create({
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 26,
    color: Theme.primaryTextColor,
    marginVertical: 18,
  },
  link: { fontFamily: Theme.regularFont, fontSize: 18, color: Theme.primaryLinkColor },
});

/** Never ends in the middle of a character that takes two places. */
function cut(text: string, length: number): string {
  return text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
}

/** A description cut to its beginning, with a link that shows it whole and one that cuts it again. */
export function ExpandableText({
  text,
  maxCharacters = DEFAULT_MAX_CHARACTERS,
  expandTitle = t('COMMON.MORE'),
  condenseTextTitle = t('COMMON.LESS'),
  style,
  expanded = false,
}: ExpandableTextProps) {
  const [isExpanded, setExpanded] = useState(expanded);
  const wholeText = replaceBrWithNewline(text);
  const isLong = wholeText.length > maxCharacters;
  return (
    <Text style={[styles.text, style]}>
      {isLong && !isExpanded ? `${cut(wholeText, maxCharacters)}... ` : wholeText}
      {isLong && isExpanded ? ' ' : null}
      {isLong ? (
        <Text
          {...LINK_ADDRESS}
          accessibilityRole="link"
          style={styles.link}
          onPress={(event) => {
            event?.preventDefault?.();
            setExpanded(!isExpanded);
          }}
        >
          {isExpanded ? condenseTextTitle : expandTitle}
        </Text>
      ) : null}
    </Text>
  );
}

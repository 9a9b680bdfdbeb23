import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { isWebBased } from '@/kit/runtime/buildValues';
import { cutHtml, getTextLength, HtmlParagraphs, useHtml } from '../htmlText';

export interface ExpandableTextProps {
  /** May hold HTML; only tags that shape text and links to pages are followed. */
  text: string;
  /** Of the text that a reader sees. */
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
  box: { marginVertical: 18 },
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 26,
    color: Theme.primaryTextColor,
  },
  link: { color: Theme.primaryLinkColor },
});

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
  const whole = useHtml(text);
  const isLong = getTextLength(whole) > maxCharacters;
  const isCut = isLong && !isExpanded;
  const toggle = (
    <>
      {isCut ? '... ' : ' '}
      <Text
        {...LINK_ADDRESS}
        accessibilityRole="link"
        style={styles.link}
        onPress={(event) => {
          event?.preventDefault?.();
          setExpanded(!isExpanded);
        }}
      >
        {isCut ? expandTitle : condenseTextTitle}
      </Text>
    </>
  );
  return (
    <View style={styles.box}>
      <HtmlParagraphs
        blocks={isCut ? cutHtml(whole, maxCharacters) : whole}
        style={[styles.text, style]}
        end={isLong ? toggle : null}
      />
    </View>
  );
}

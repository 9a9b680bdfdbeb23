import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Theme } from '@/base/theme';
import type { HtmlRun } from './htmlRuns';
import { makeLinkProps } from './linkProps';
import { useHtml } from './useHtml';

type TagStyles = Readonly<Record<string, TextStyle>>;

const BASE_STYLE: TextStyle = {
  fontFamily: Theme.regularFont,
  fontSize: Theme.fontSizes.description,
  lineHeight: 1.4 * Theme.fontSizes.description,
  color: Theme.primaryTextColor,
  textAlign: 'center',
};

const INLINE_TAG_STYLES: TagStyles = {
  b: { fontFamily: Theme.ultraFont },
  strong: { fontFamily: Theme.ultraFont },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { color: Theme.primaryLinkColor, textDecorationLine: 'underline' },
};

const TAG_STYLES: TagStyles = { p: { color: 'white' }, ...INLINE_TAG_STYLES };

const styles = StyleSheet.create({ blocks: { gap: 12 } });

const Run = ({ run: { text, tags, href }, tagStyles }: { run: HtmlRun; tagStyles: TagStyles }) => (
  <Text
    style={tags.filter((tag) => tag !== 'a' || href).map((tag) => tagStyles[tag])}
    {...(href ? makeLinkProps(href) : undefined)}
  >
    {text}
  </Text>
);

const keyed = <Item,>(items: readonly Item[]) => items.map((item, key) => ({ item, key }));

interface HtmlParagraphsProps {
  blocks: readonly HtmlRun[][];
  style?: StyleProp<TextStyle>;
  tagStyles?: TagStyles;
  /** Follows the last word. */
  end?: ReactNode;
}

export const HtmlParagraphs = ({
  blocks,
  style,
  tagStyles = INLINE_TAG_STYLES,
  end,
}: HtmlParagraphsProps) => (
  <View style={styles.blocks}>
    {keyed(blocks).map(({ item: block, key }) => (
      <Text key={key} style={style}>
        {keyed(block).map(({ item: run, key: runKey }) => (
          <Run key={runKey} run={run} tagStyles={tagStyles} />
        ))}
        {key === blocks.length - 1 ? end : null}
      </Text>
    ))}
  </View>
);

interface HtmlTextProps extends Pick<HtmlParagraphsProps, 'style' | 'tagStyles'> {
  html: string;
}

const HtmlText = ({ html, ...looks }: HtmlTextProps) => (
  <HtmlParagraphs blocks={useHtml(html)} {...looks} />
);

/** Draws a text in HTML. Tag styles given here are laid over the usual ones, tag by tag. */
export function renderHTMLText(
  { html }: { html: string },
  baseStyle: TextStyle = {},
  tagsStyles: TagStyles = {},
) {
  const tagStyles: Record<string, TextStyle> = { ...TAG_STYLES };
  for (const [tag, style] of Object.entries(tagsStyles)) {
    tagStyles[tag] = { ...tagStyles[tag], ...style };
  }
  return <HtmlText html={html} style={[BASE_STYLE, baseStyle]} tagStyles={tagStyles} />;
}

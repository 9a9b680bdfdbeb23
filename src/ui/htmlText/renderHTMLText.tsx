import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { links } from '@/platform/links';
import { type HtmlRun, readHtml } from './readHtml';

type TagStyles = Readonly<Record<string, TextStyle>>;

const BASE_STYLE: TextStyle = {
  fontFamily: Theme.regularFont,
  fontSize: Theme.fontSizes.description,
  lineHeight: 1.4 * Theme.fontSizes.description,
  color: Theme.primaryTextColor,
  textAlign: 'center',
};

const TAG_STYLES: TagStyles = {
  p: { color: 'white' },
  b: { fontFamily: Theme.ultraFont },
  strong: { fontFamily: Theme.ultraFont },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { color: Theme.primaryLinkColor, textDecorationLine: 'underline' },
};

const styles = StyleSheet.create({ blocks: { gap: Theme.BU / 2 } });

/** Browsers get a true link, which the keyboard reaches; it learns nothing of the app's window. */
const makeLinkProps = (href: string) =>
  Device.isWeb
    ? { href, hrefAttrs: { target: 'blank', rel: 'noopener noreferrer' } }
    : { accessibilityRole: 'link' as const, onPress: () => void links.open(href) };

const Run = ({ run: { text, tags, href }, tagStyles }: { run: HtmlRun; tagStyles: TagStyles }) => (
  <Text
    style={tags.filter((tag) => tag !== 'a' || href).map((tag) => tagStyles[tag])}
    {...(href ? makeLinkProps(href) : undefined)}
  >
    {text}
  </Text>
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
  const keyed = <Item,>(items: Item[]) => items.map((item, key) => ({ item, key }));
  return (
    <View style={styles.blocks}>
      {keyed(readHtml(html)).map(({ item: block, key }) => (
        <Text key={key} style={[BASE_STYLE, baseStyle]}>
          {keyed(block).map(({ item: run, key: runKey }) => (
            <Run key={runKey} run={run} tagStyles={tagStyles} />
          ))}
        </Text>
      ))}
    </View>
  );
}

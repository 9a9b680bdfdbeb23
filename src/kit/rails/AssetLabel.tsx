import type { TextStyle, ViewStyle } from 'react-native';
import { ZindarsIcon } from '../primitives/Icon';
import { Text } from '../primitives/Text';
import { View } from '../primitives/View';
import { isPlatformWeb } from '../runtime/flags';
import { getBorderRadius } from '../theme/boxStyles';
import { createThemedStyles } from '../theme/createThemedStyles';
import { getFont } from '../theme/getFont';
import type { KitTheme } from '../theme/kitTheme';
import { readFontSize } from '../theme/readFontSize';
import { useTheme } from '../theme/ThemeContext';

interface AssetLabelLook {
  backgroundColor?: string;
  /** Replaces the font of the theme. */
  textStyles?: TextStyle;
}

export interface AssetLabelProps extends AssetLabelLook {
  text?: string;
  iconFont?: string;
  iconName?: string;
  testID?: string;
}

interface AssetLabelSheet {
  text: TextStyle;
  container: ViewStyle;
}

const DEFAULT_ICON_SIZE = 20;
const TOO_LONG = /^(.{16}).[\s\S]*$/;

const getPlainStyles = createThemedStyles<AssetLabelSheet>(({ color }, theme) => ({
  text: { color: color.textPrimary, ...getFont(theme, 'h6'), textAlign: 'center' },
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.labelPrimary,
    paddingHorizontal: 4,
    paddingTop: isPlatformWeb ? 2 : 1,
    paddingBottom: isPlatformWeb ? 0 : 1,
    ...getBorderRadius(theme.elements, 'label-cornerRadius'),
  },
}));

export function getAssetLabelStyles(
  theme: KitTheme | undefined,
  { backgroundColor, textStyles }: AssetLabelLook = {},
): AssetLabelSheet {
  const { text, container } = getPlainStyles(theme);
  return {
    text: textStyles ? { color: text.color, ...textStyles, textAlign: 'center' } : text,
    container: backgroundColor ? { ...container, backgroundColor } : container,
  };
}

/** A small badge with one line of text. */
export function AssetLabel({ text = '', iconFont, iconName, testID, ...look }: AssetLabelProps) {
  const sheet = getAssetLabelStyles(useTheme().theme, look);
  return (
    <View style={sheet.container} testID={testID}>
      {iconFont && iconName ? (
        <ZindarsIcon
          font={iconFont}
          name={iconName}
          color={sheet.text.color}
          size={readFontSize(sheet.text) ?? DEFAULT_ICON_SIZE}
        />
      ) : null}
      {text ? (
        <Text style={sheet.text} numberOfLines={1}>
          {text.replace(TOO_LONG, '$1…')}
        </Text>
      ) : null}
    </View>
  );
}

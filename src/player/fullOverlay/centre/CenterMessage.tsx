import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/kit/primitives/Text';
import { getFont } from '@/kit/theme/getFont';
import type { FontVariantName } from '@/kit/theme/kitTheme';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import { rgbaToHex } from '@/kit/utilities/colors';

const sheet = StyleSheet.create({
  message: { textAlign: 'center', fontSize: 15, lineHeight: 20, letterSpacing: -0.14 },
});

interface CenterMessageProps extends Pick<TextProps, 'accessibilityRole'> {
  text: string;
  fontName?: FontVariantName;
}

/** Says below the buttons in the middle why they are not the usual ones. */
export function CenterMessage({ text, fontName = 'body1', ...rest }: CenterMessageProps) {
  const { theme } = useTheme();
  const { fontFamily } = getFont(theme, fontName);
  const color = rgbaToHex(readTheme(theme).color.textPrimary);
  return (
    <Text {...rest} style={[sheet.message, { fontFamily, color }]}>
      {text}
    </Text>
  );
}

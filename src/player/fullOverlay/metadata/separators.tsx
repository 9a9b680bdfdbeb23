import { Children, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { withAlpha } from '@/kit/utilities/colors';

export const SEPARATORS = { DOT: '•', PIPE: '|', STAR: '*' } as const;

const getStyles = createThemedStyles(({ color }, theme) => ({
  text: {
    fontWeight: 'bold',
    ...getFont(theme, 'h4'),
    lineHeight: 24,
    textAlign: 'left',
    color: withAlpha(color.textPrimary, 0.6),
  } as TextStyle,
}));

interface TextWithSeparatorProps {
  separator?: string;
  children?: ReactNode;
}

/** Joins its children into one text; those that are empty leave no separator behind. */
export function TextWithSeparator({ separator = 'DOT', children }: TextWithSeparatorProps) {
  const { theme } = useTheme();
  const sign = SEPARATORS[separator as keyof typeof SEPARATORS] ?? SEPARATORS.DOT;
  const parts = Children.toArray(children).filter((child) => child !== '');
  return (
    <Text numberOfLines={2} style={getStyles(theme).text}>
      {parts.flatMap((part, index) => (index === 0 ? part : [` ${sign} `, part]))}
    </Text>
  );
}

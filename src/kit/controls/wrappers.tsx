import type { ComponentProps } from 'react';
import { ScrollView } from '../primitives';
import { Text, type TextProps } from '../primitives/Text';
import { View, type ViewProps } from '../primitives/View';

// Places of an application's own menus and texts: what they hold is the application's.

export const BottomMenu = (props: ViewProps) => <View {...props} />;

export const DrawerMenuWrapper = (props: ViewProps) => <View {...props} />;

interface ScrollableTextProps extends ComponentProps<typeof ScrollView> {
  textStyle?: TextProps['style'];
}

export const ScrollableText = ({ children, textStyle, ...rest }: ScrollableTextProps) => (
  <ScrollView {...rest}>
    <Text style={textStyle}>{children}</Text>
  </ScrollView>
);

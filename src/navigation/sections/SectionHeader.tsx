import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { navigationStyles } from '@/ui/header';

const WEB_COLUMN = 1216;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    height: Theme.appHeaderHeight,
    maxWidth: Device.isWeb ? WEB_COLUMN : undefined,
    paddingHorizontal: Device.isWeb ? Theme.primaryMargin : 0,
  },
  // Equal sides keep the title in the middle; a long one takes what their controls leave.
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row' },
  right: { justifyContent: 'flex-end' },
  controls: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  title: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  text: { paddingHorizontal: 8 },
});

function Side({ isRight = false, children }: { isRight?: boolean; children: ReactNode }) {
  const [minWidth, setMinWidth] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setMinWidth(nativeEvent.layout.width);
  return (
    <View style={[styles.side, isRight && styles.right, { minWidth }]}>
      <View onLayout={measure} style={styles.controls}>
        {children}
      </View>
    </View>
  );
}

function drawTitle({ options, route }: NativeStackHeaderProps): ReactNode {
  const { headerTitle, title = route.name, headerTitleStyle, headerTintColor } = options;
  const tintColor = headerTintColor ?? Theme.primaryTextColor;
  if (typeof headerTitle === 'function') return headerTitle({ children: title, tintColor });
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      adjustsFontSizeToFit={!Device.isWeb}
      minimumFontScale={0.7}
      style={[
        styles.text,
        { color: tintColor },
        navigationStyles.headerTitleStyle,
        headerTitleStyle,
      ]}
    >
      {headerTitle ?? title}
    </Text>
  );
}

/** The bar above a page: one control or several on each side of the title. */
export function SectionHeader(props: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { headerLeft, headerRight, headerStyle } = props.options;
  const side = { canGoBack: props.back !== undefined, tintColor: Theme.primaryTextColor };
  return (
    <View style={[navigationStyles.headerStyle, headerStyle, { paddingTop: top }]}>
      <View style={styles.row}>
        <Side>{headerLeft?.(side)}</Side>
        <View style={styles.title}>{drawTitle(props)}</View>
        <Side isRight>{headerRight?.(side)}</Side>
      </View>
    </View>
  );
}

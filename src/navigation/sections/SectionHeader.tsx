import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { useInsets } from '@/platform/safeArea/useInsets';
import { navigationStyles, type SectionHeaderOptions } from '@/ui/header';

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
  wide: { maxWidth: '100%' },
  controls: { flexDirection: 'row', alignItems: 'center' },
  middle: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  title: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  // Gives way before the title does.
  balance: { flexShrink: 1000 },
  text: { paddingHorizontal: 8 },
});

interface SideProps {
  onWidth: (width: number) => void;
  children: ReactNode;
}

const Side = ({ onWidth, children }: SideProps) => (
  <View onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)} style={styles.controls}>
    {children}
  </View>
);

function drawTitle({ options, route }: NativeStackHeaderProps): ReactNode {
  const { headerTitle, title = route.name, headerTitleStyle, headerTintColor } = options;
  const tintColor = headerTintColor ?? Theme.primaryTextColor;
  if (typeof headerTitle === 'function') return headerTitle({ children: title, tintColor });
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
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

/**
 * The bar above a page: one control or several on each side of the title, which stands in the middle
 * of the screen. A long one takes what the controls leave.
 */
export function SectionHeader(props: NativeStackHeaderProps) {
  const { top, left, right } = useInsets();
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
  const { headerLeft, headerRight, headerStyle, isHeaderWide } =
    props.options as SectionHeaderOptions;
  const side = { canGoBack: props.back !== undefined, tintColor: Theme.primaryTextColor };
  return (
    <View
      style={[
        navigationStyles.headerStyle,
        headerStyle,
        { paddingTop: top, paddingLeft: left, paddingRight: right },
      ]}
    >
      <View style={[styles.row, isHeaderWide && styles.wide]}>
        <Side onWidth={setLeftWidth}>{headerLeft?.(side)}</Side>
        <View style={styles.middle}>
          <View style={[styles.balance, { width: Math.max(0, rightWidth - leftWidth) }]} />
          <View style={styles.title}>{drawTitle(props)}</View>
          <View style={[styles.balance, { width: Math.max(0, leftWidth - rightWidth) }]} />
        </View>
        <Side onWidth={setRightWidth}>{headerRight?.(side)}</Side>
      </View>
    </View>
  );
}

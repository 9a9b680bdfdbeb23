import { Image, type ImageStyle } from 'expo-image';
import { type ComponentProps, useState } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ICONS } from '@/base/constants/icons';
import { whenOnline } from '@/base/device';
import { Theme } from '@/base/theme';
import { PressArea } from '../pressArea/PressArea';
import { getIconLabel } from './iconLabels';

export interface IconProps {
  /** A key of `ICONS`; any other name leaves the box empty. */
  name?: string | null;
  style?: StyleProp<ViewStyle>;
  tintColor?: string;
  onPress?: (event: GestureResponderEvent) => void;
  hitSlop?: ComponentProps<typeof PressArea>['hitSlop'];
  testID?: string;
  /** What a press does, for screen readers, where the icon's own name doesn't say it. */
  accessibilityLabel?: string;
}

const EXTRA_PRESS_AREA = 10;

const styles = StyleSheet.create({
  box: { width: 2 * Theme.BU, height: 2 * Theme.BU, zIndex: 9999 },
  filling: { width: '100%', height: '100%' },
});

function findPicture(name: string | null | undefined): number | undefined {
  const pictures: Readonly<Record<string, number>> = ICONS;
  return name && Object.hasOwn(pictures, name) ? pictures[name] : undefined;
}

export function Icon({
  name,
  style,
  tintColor,
  onPress,
  hitSlop = EXTRA_PRESS_AREA,
  testID,
  accessibilityLabel,
}: IconProps) {
  const [loads, setLoads] = useState(0);
  const picture = {
    // A browser that first needs the picture without a network would not ask for it again.
    onError: () => void whenOnline().then(() => setLoads(loads + 1)),
    source: findPicture(name),
    contentFit: 'fill',
    tintColor,
  } as const;

  if (!onPress) {
    return (
      <Image
        key={loads}
        {...picture}
        style={[styles.box, style as StyleProp<ImageStyle>]}
        testID={testID}
        accessible={accessibilityLabel !== undefined}
        accessibilityLabel={accessibilityLabel}
      />
    );
  }
  return (
    <PressArea
      onPress={onPress}
      hitSlop={hitSlop}
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? getIconLabel(name ?? '')}
      style={[styles.box, style]}
    >
      <Image key={loads} {...picture} style={styles.filling} />
    </PressArea>
  );
}

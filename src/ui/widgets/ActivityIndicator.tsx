import {
  type ColorValue,
  ActivityIndicator as PlatformSpinner,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Modal } from '@/kit/primitives';

export interface ActivityIndicatorProps {
  style?: StyleProp<ViewStyle>;
  size?: 'small' | 'large' | number;
  color?: ColorValue;
  /** Covers its parent and dims it. */
  isOverlay?: boolean;
  /** With `isOverlay`: hides the parent whole. */
  opaque?: boolean;
  /** Covers the whole screen. */
  modal?: boolean;
  testID?: string;
}

const styles = StyleSheet.create({
  holder: { width: '100%', height: '100%', justifyContent: 'center' },
  screen: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  // A layer of its own, so that the spinner on it stays bright.
  dimmer: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Theme.primaryBackgroundColor,
    opacity: 0.7,
  },
  opaque: { opacity: 1 },
});

/** iPhones draw a spinner in two sizes only, and give one of another size an empty rim. */
const LARGE = 36;

function Spinner({ size, color }: Required<Pick<ActivityIndicatorProps, 'size' | 'color'>>) {
  const isScaled = typeof size === 'number' && Device.isIos;
  return (
    <PlatformSpinner
      size={isScaled ? 'large' : size}
      color={color}
      style={isScaled ? { transform: [{ scale: size / LARGE }] } : undefined}
    />
  );
}

export function ActivityIndicator({
  style,
  size = 'large',
  color = Theme.primaryActiveColor,
  isOverlay = false,
  opaque = false,
  modal = false,
  testID,
}: ActivityIndicatorProps) {
  const content = (
    <>
      {isOverlay ? <View style={[styles.dimmer, opaque && !modal && styles.opaque]} /> : null}
      <Spinner size={size} color={color} />
    </>
  );
  if (modal) {
    return (
      <Modal visible transparent>
        <View testID={testID} style={[styles.screen, style]}>
          {content}
        </View>
      </Modal>
    );
  }
  return (
    <View testID={testID} style={[styles.holder, isOverlay && StyleSheet.absoluteFill, style]}>
      {content}
    </View>
  );
}

import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/kit/primitives/ActivityIndicator';
import type { PlayerInstance } from '../../core/playerInstance';
import { useIsWaiting } from './useIsWaiting';

interface LoaderProps {
  playerInstance?: PlayerInstance | null;
  style?: StyleProp<ViewStyle>;
  size?: 'small' | 'large' | number;
  /** Empty: as the platform draws it. */
  color?: string;
}

/** Spins while the player lacks data. */
export const Loader = ({ playerInstance, style, size = 'large', color = '' }: LoaderProps) => (
  <ActivityIndicator
    testID="loader-indicator"
    animating={useIsWaiting(playerInstance)}
    size={size}
    color={color || undefined}
    style={style}
  />
);

Loader.displayName = 'Loader';

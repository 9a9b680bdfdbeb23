import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/kit/primitives/ActivityIndicator';
import type { PlayerInstance } from '../../core/playerInstance';
import { useIsWaiting } from './useIsWaiting';

interface LoaderProps {
  playerInstance?: PlayerInstance | null;
  /** There is nothing yet that the player could wait for. */
  isPreparing?: boolean;
  style?: StyleProp<ViewStyle>;
  size?: 'small' | 'large' | number;
  /** Empty: as the platform draws it. */
  color?: string;
}

/** Spins while the player lacks data. */
export const Loader = ({
  playerInstance,
  isPreparing = false,
  style,
  size = 'large',
  color = '',
}: LoaderProps) => (
  <ActivityIndicator
    testID="loader-indicator"
    animating={useIsWaiting(playerInstance) || isPreparing}
    size={size}
    color={color || undefined}
    style={style}
  />
);

Loader.displayName = 'Loader';

import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityIndicator } from '@/kit/primitives/ActivityIndicator';
import type { PlayerInstance } from '../../core/playerInstance';
import { useEventListener } from '../../hooks/useEventListener';

interface LoaderProps {
  playerInstance?: PlayerInstance | null;
  style?: StyleProp<ViewStyle>;
  size?: 'small' | 'large' | number;
  /** Empty: as the platform draws it. */
  color?: string;
}

/** Spins while the player lacks data. */
export function Loader({ playerInstance, style, size = 'large', color = '' }: LoaderProps) {
  const [isWaiting, setWaiting] = useState(false);
  const start = () => setWaiting(true);
  const stop = () => setWaiting(false);
  useEventListener('waiting', start, playerInstance);
  // Comes at the end of the wait as well.
  useEventListener('buffering', ({ buffering }) => setWaiting(buffering), playerInstance);
  useEventListener('canplay', stop, playerInstance);
  useEventListener('play', stop, playerInstance);
  useEventListener(
    'troublechange',
    () => {
      if (playerInstance?.failure) stop();
    },
    playerInstance,
  );
  return (
    <ActivityIndicator
      testID="loader-indicator"
      animating={isWaiting}
      size={size}
      color={color || undefined}
      style={style}
    />
  );
}

Loader.displayName = 'Loader';

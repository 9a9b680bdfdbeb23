/*
 * Puts a text over the picture when something keeps the player from playing, and draws nothing
 * otherwise.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import type { PlayerInstance } from '../core/playerInstance';
import { usePlayerTrouble } from '../hooks/usePlayerTrouble';

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: {
    color: 'white',
    fontSize: 15,
    backgroundColor: '#000000b3',
    padding: 12,
    borderRadius: 8,
  },
});

interface TroubleProps {
  player: PlayerInstance;
  /** Why there is nothing to play. */
  message?: string;
}

export function Trouble({ player, message }: TroubleProps) {
  const { failure, isWaitingForNetwork } = usePlayerTrouble(player);
  // The caller's message wins over the player's failure, and a failure wins over waiting for the
  // network. `??` passes over null and undefined only, so an empty message hides the other two as
  // well.
  const text =
    message ?? failure?.errorMessage ?? (isWaitingForNetwork ? 'Waiting for the network' : '');
  if (!text) return null;
  return (
    <View style={styles.box}>
      <Text style={styles.text} accessibilityRole="alert">
        {text}
      </Text>
    </View>
  );
}

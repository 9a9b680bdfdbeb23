import { StyleSheet } from 'react-native';
import { Text, View } from '@/kit/primitives';
import { getFont, readTheme, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { PlayerUIKit } from '@/player';

const getStyles = createThemedStyles((_reading, theme) => ({
  // Below the button that tries again.
  place: { ...StyleSheet.absoluteFill, top: '50%', marginTop: 44, alignItems: 'center' },
  text: {
    ...getFont(theme, 'body1'),
    color: readTheme(theme).color.textPrimary,
    textAlign: 'center',
    maxWidth: 480,
    marginHorizontal: 24,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
}));

/** Says why nothing plays. */
export function Trouble({ player }: { player: PlayerUIKit.PlayerInstance }) {
  const sheet = getStyles(useTheme().theme);
  const { failure, isWaitingForNetwork } = PlayerUIKit.usePlayerTrouble(player);
  if (!failure && !isWaitingForNetwork) return null;
  return (
    <View pointerEvents="none" style={sheet.place}>
      <Text style={sheet.text} accessibilityRole="alert">
        {failure ? failure.errorMessage : 'Waiting for the network'}
      </Text>
    </View>
  );
}

import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Interactable, Text, View } from '@/kit/primitives';
import { getFont, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { PlayerUIKit } from '@/player';

const getStyles = createThemedStyles(({ color }, theme) => ({
  // Below the play button of the overlay.
  place: {
    ...StyleSheet.absoluteFill,
    top: '50%',
    marginTop: 40,
    alignItems: 'center',
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: 560,
    marginHorizontal: 24,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  text: {
    ...getFont(theme, 'body1'),
    flexShrink: 1,
    paddingVertical: 12,
    color: color.textPrimary,
  },
  retry: { justifyContent: 'center', minHeight: 44, marginLeft: 16 },
  retryText: { ...getFont(theme, 'h4'), color: color.primary1 },
}));

/** Says why nothing plays. */
export function Trouble({ player }: { player: PlayerUIKit.PlayerInstance }) {
  const { t } = useTranslation();
  const sheet = getStyles(useTheme().theme);
  const { failure, isWaitingForNetwork } = PlayerUIKit.usePlayerTrouble(player);
  if (!failure && !isWaitingForNetwork) return null;
  return (
    <View pointerEvents="box-none" style={sheet.place}>
      <View style={sheet.box}>
        <Text style={sheet.text} accessibilityRole="alert">
          {failure ? failure.errorMessage : 'Waiting for the network'}
        </Text>
        {failure ? (
          <Interactable style={sheet.retry} onPress={() => player.play()}>
            <Text style={sheet.retryText}>{t('common.retry')}</Text>
          </Interactable>
        ) : null}
      </View>
    </View>
  );
}

import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Interactable, Text, View } from '@/kit/primitives';
import { getFont, useTheme } from '@/kit/theme';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { PlayerUIKit } from '@/player';

// Below the buttons in the middle of the overlay. A phone that lies has no room so far down, but there
// the message fits between them.
const LOW = 600;
const DISTANCE = 100;
const LOW_DISTANCE = 40;

const getStyles = createThemedStyles(({ color }, theme) => ({
  place: { ...StyleSheet.absoluteFill, top: '50%', alignItems: 'center' },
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
  const marginTop = useWindowDimensions().height < LOW ? LOW_DISTANCE : DISTANCE;
  const { failure, isWaitingForNetwork } = PlayerUIKit.usePlayerTrouble(player);
  if (!failure && !isWaitingForNetwork) return null;
  return (
    <View pointerEvents="box-none" style={[sheet.place, { marginTop }]}>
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

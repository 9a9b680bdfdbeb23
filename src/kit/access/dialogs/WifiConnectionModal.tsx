/*
 * Asks a viewer to change a network setting or to close the message. The heading and the
 * explanation come from the error texts of one fixed code, the button titles from common keys. It
 * holds no state and doesn't hide itself, so the owner has to take it away when `onClose` is
 * called.
 */
import { useTranslation } from 'react-i18next';
import { SubactionButton } from '../../controls/subactionButton/SubactionButton';
import { TertiaryButtonWithoutBg } from '../../controls/tertiaryButtonWithoutBg/TertiaryButtonWithoutBg';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { useTheme } from '../../theme/ThemeContext';
import { getErrorText } from './errorText';

/**
 * Goes into the keys of both texts, "error.F08.title" and "error.F08.body", so a translation needs
 * the two of them.
 */
const NO_WIFI = 'F08';

export const getStyles = createThemedStyles(({ color }, theme) => ({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 32 },
  title: { ...getFont(theme, 'h1'), color: color.textPrimary, textAlign: 'center' },
  description: {
    ...getFont(theme, 'body1'),
    marginTop: 16,
    marginBottom: 32,
    color: color.textPrimary,
    opacity: 0.6,
    textAlign: 'center',
  },
  settingsButton: { width: 200 },
  closeButton: { marginTop: 24 },
}));

interface WifiConnectionModalProps {
  onClose: () => void;
  /** Leads to the setting that keeps streams off other networks. */
  onConfirm: () => void;
}

export function WifiConnectionModal({ onClose, onConfirm }: WifiConnectionModalProps) {
  const { t } = useTranslation();
  const sheet = getStyles(useTheme().theme);
  // Calls both callbacks, so `onConfirm` needn't close anything. `onClose` comes second and also
  // runs alone from the lower button; it can't tell which way the viewer chose.
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <View style={sheet.container}>
      <Text style={sheet.title} accessibilityRole="header">
        {getErrorText(t, NO_WIFI, 'title')}
      </Text>
      <Text style={sheet.description}>{getErrorText(t, NO_WIFI, 'body')}</Text>
      <SubactionButton
        title={t('settings.goToButton')}
        onPress={confirm}
        additionalContainerStyles={sheet.settingsButton}
      />
      <TertiaryButtonWithoutBg
        title={t('common.close')}
        onPress={onClose}
        additionalContainerStyles={sheet.closeButton}
      />
    </View>
  );
}

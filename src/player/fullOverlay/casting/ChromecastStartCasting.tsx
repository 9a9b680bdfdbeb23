import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native';
import { useModalOperations } from '@/kit/access/kitModal/KitModalProvider';
import { ZindarsIcon } from '@/kit/primitives/Icon';
import { Interactable } from '@/kit/primitives/Interactable';
import { Text } from '@/kit/primitives/Text';
import { isPlatformWeb } from '@/kit/runtime/flags';
import { logError } from '@/kit/runtime/log';
import { overridable } from '@/kit/runtime/overridable';
import { IsTablet } from '@/kit/runtime/runtimeGlobals';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import { useCastSnapshot, useGoogleCast } from './googleCast';

interface StartCastingSheet {
  list: ViewStyle;
  row: ViewStyle;
  name: TextStyle;
}

const ICON_SIZE = 24;
const ROW_DISTANCE = 35;

export const getChromecastStartCastingStyles = createThemedStyles<StartCastingSheet>(
  ({ color }, theme) => ({
    list: {
      marginHorizontal: 15,
      gap: ROW_DISTANCE,
      paddingBottom: ROW_DISTANCE,
      ...(IsTablet.get() || isPlatformWeb
        ? { paddingTop: 75, alignSelf: 'center', minWidth: 350, maxWidth: 550 }
        : { paddingTop: 60, paddingLeft: 48 }),
    },
    row: { flexDirection: 'row', alignItems: 'center' },
    name: { ...getFont(theme, 'h4'), color: color.textPrimary, marginLeft: 24, flexShrink: 1 },
  }),
);

interface ChromecastStartCastingProps {
  styles?: StyleFunction<StartCastingSheet>;
}

function ChromecastStartCastingView({
  styles = getChromecastStartCastingStyles,
}: ChromecastStartCastingProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { color, icons } = readTheme(theme);
  const sheet = styles(theme);
  const client = useGoogleCast();
  const devices = useCastSnapshot((snapshot) => snapshot.devices) ?? [];
  const { setModalProps, closeModal } = useModalOperations();

  const modalTitle = t('chromecast.castTo');
  useEffect(() => setModalProps({ modalTitle }), [setModalProps, modalTitle]);

  // A receiver may answer on several ways; two of one model are two.
  const receivers = [...new Map(devices.map((device) => [device.deviceId, device])).values()];
  const start = (deviceId: string) => {
    client?.getSessionManager().startSession(deviceId).catch(logError);
    closeModal();
  };
  const { iconFont, iconName } = icons.chromecast.tv;
  return (
    <ScrollView contentContainerStyle={sheet.list}>
      {receivers.map(({ deviceId, friendlyName }) => (
        <Interactable key={deviceId} style={sheet.row} onPress={() => start(deviceId)}>
          <ZindarsIcon font={iconFont} name={iconName} size={ICON_SIZE} color={color.contrast3} />
          <Text numberOfLines={1} style={sheet.name}>
            {friendlyName}
          </Text>
        </Interactable>
      ))}
    </ScrollView>
  );
}

export const ChromecastStartCasting = overridable(
  ChromecastStartCastingView,
  'ChromecastStartCasting',
);
export { ChromecastStartCasting as default, ChromecastStartCasting as View };

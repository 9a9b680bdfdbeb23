import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type ImageStyle,
  ScrollView,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useModalOperations } from '@/kit/access/kitModal/KitModalProvider';
import { SubactionButton } from '@/kit/controls/subactionButton/SubactionButton';
import { Image } from '@/kit/primitives/Image';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { logError } from '@/kit/runtime/log';
import { overridable } from '@/kit/runtime/overridable';
import { getBorderRadius } from '@/kit/theme/boxStyles';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import { withAlpha } from '@/kit/utilities/colors';
import { CastMediaDetail } from './CastMediaDetail';
import { CastVolumeController } from './CastVolumeController';
import { useCastSnapshot, useGoogleCast } from './googleCast';
import { useReceiverPlayback } from './useReceiverPlayback';

export const STOP_CASTING_TEST_IDS = { DISCONNECT: 'disconnect' } as const;

interface StopCastingSheet {
  content: ViewStyle;
  /** Laid over `content` on a phone that lies. */
  lowContent: ViewStyle;
  controls: ViewStyle;
  artwork: ViewStyle;
  image: ImageStyle;
  noMedia: TextStyle;
  disconnect: ViewStyle;
  disconnectText: TextStyle;
}

const FULL = 100;
/** All of it in one column is higher than that. */
const COLUMN_HEIGHT = 560;
/** In percent; from here down the icon shows a low volume. */
const LOW = 35;

export const getChromecastStopCastingStyles = createThemedStyles<StopCastingSheet>(
  ({ color }, theme) => ({
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 24,
    },
    lowContent: { flexDirection: 'row', gap: 49 },
    controls: { alignItems: 'center' },
    artwork: {
      width: 112,
      height: 168,
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: 49,
      backgroundColor: color.lighterBlur2.color,
      borderRadius: 8,
      shadowColor: 'black',
      shadowOffset: { width: 1, height: 1 },
      shadowOpacity: 0.8,
      shadowRadius: 8,
      elevation: 2,
    },
    image: {
      width: '100%',
      height: '100%',
      borderRadius: 8,
      ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
    } as ImageStyle,
    noMedia: {
      ...getFont(theme, 'h4'),
      color: color.textPrimary,
      opacity: 0.5,
      textAlign: 'center',
    },
    disconnect: {
      width: 162,
      height: 52,
      borderRadius: 30,
      // As light as it is, its text could not be read.
      backgroundColor: withAlpha(color.lighter4, 0.3),
      marginTop: 36,
    },
    disconnectText: { color: color.textPrimary, marginLeft: 0 },
  }),
);

interface ChromecastStopCastingProps {
  styles?: StyleFunction<StopCastingSheet>;
}

/** The remote control of the receiver that plays. */
function ChromecastStopCastingView({
  styles = getChromecastStopCastingStyles,
}: ChromecastStopCastingProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { chromecast: icons } = readTheme(theme).icons;
  const sheet = styles(theme);
  const client = useGoogleCast();
  const receiverName = useCastSnapshot(({ castDevice }) => castDevice?.friendlyName);
  const status = useCastSnapshot(({ mediaStatus }) => mediaStatus);
  const { setModalProps, closeModal } = useModalOperations();
  const { contentId, metadata, customData } = status?.mediaInfo ?? {};
  const [moved, setMoved] = useState<{ volume: number; contentId: string | undefined }>();

  useEffect(() => {
    if (receiverName) setModalProps({ modalTitle: receiverName });
  }, [setModalProps, receiverName]);

  const { isPlaying, toggle } = useReceiverPlayback();
  // The receiver reports a volume late, so the slider stays where the finger left it.
  const isMoved = moved !== undefined && moved.contentId === contentId;
  const volume = isMoved ? moved.volume : Math.round((status?.volume ?? 0) * FULL);
  const getVolumeIcon = () => {
    if (volume <= 0) return icons.volumeOff;
    return volume > LOW ? icons.volumeUp : icons.volumeDown;
  };

  const media = client?.getRemoteMediaClient();
  const changeVolume = (next: number) => {
    setMoved({ volume: next, contentId });
    media?.setStreamVolume(next / FULL).catch(logError);
  };
  const disconnect = () => {
    client?.getSessionManager().endCurrentSession().catch(logError);
    closeModal();
  };

  const isLow = useWindowDimensions().height < COLUMN_HEIGHT;
  const artwork = metadata?.images?.[0]?.url;
  return (
    <ScrollView contentContainerStyle={[sheet.content, isLow && sheet.lowContent]}>
      <View style={[sheet.artwork, isLow && { marginBottom: 0 }]}>
        {artwork ? (
          <Image source={artwork} style={sheet.image} />
        ) : (
          <Text style={sheet.noMedia}>{t('chromecast.noData.title')}</Text>
        )}
      </View>
      <View style={sheet.controls}>
        {status ? (
          <CastMediaDetail
            metaData={metadata ?? null}
            customData={customData}
            isPlaying={isPlaying}
            onPlay={toggle}
          />
        ) : null}
        <CastVolumeController
          volume={volume}
          onVolumeChange={changeVolume}
          volumeIcon={getVolumeIcon()}
        />
        <SubactionButton
          title={t('chromecast.disconnectButton')}
          testID={STOP_CASTING_TEST_IDS.DISCONNECT}
          additionalContainerStyles={sheet.disconnect}
          additionalTextStyles={sheet.disconnectText}
          onPress={disconnect}
        />
      </View>
    </ScrollView>
  );
}

export const ChromecastStopCasting = overridable(
  ChromecastStopCastingView,
  'ChromecastStopCasting',
);
export { ChromecastStopCasting as default, ChromecastStopCasting as View };

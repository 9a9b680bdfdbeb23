import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { IconButtonMain } from '@/kit/controls/iconButton/IconButtonMain';
import { Image } from '@/kit/primitives/Image';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { overridable } from '@/kit/runtime/overridable';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { readTheme } from '@/kit/theme/readTheme';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { CastMediaInfo, CastMediaMetadata } from '@/platform/googleCast/types';

export const CAST_MEDIA_DETAIL_TEST_IDS = { ACTION_BUTTON: 'action_button' } as const;

interface CastMediaDetailSheet {
  row: ViewStyle;
  logo: ImageStyle;
  texts: ViewStyle;
  title: TextStyle;
  subtitle: TextStyle;
  button: ViewStyle;
}

export interface CastMediaDetailProps {
  metaData?: CastMediaMetadata | null;
  customData?: CastMediaInfo['customData'];
  isPlaying: boolean;
  onPlay: () => void;
  styles?: StyleFunction<CastMediaDetailSheet>;
}

const ICON_SIZE = 34;

export const getCastMediaDetailStyles = createThemedStyles<CastMediaDetailSheet>(
  ({ color }, theme) => ({
    row: { flexDirection: 'row', alignItems: 'center' },
    logo: { width: 48, height: 38 },
    texts: { width: 224, marginLeft: 12 },
    title: { ...getFont(theme, 'h4'), color: color.textPrimary },
    subtitle: { ...getFont(theme, 'h4'), color: color.labelSecondary },
    button: { marginLeft: 14, alignSelf: 'center' },
  }),
);

/** What a receiver plays, with the button that pauses it. */
function CastMediaDetailView({
  metaData,
  customData,
  isPlaying,
  onPlay,
  styles = getCastMediaDetailStyles,
}: CastMediaDetailProps) {
  const { theme } = useTheme();
  const { color, icons } = readTheme(theme);
  const sheet = styles(theme);
  const { title, subtitle = null } = metaData ?? {};
  return (
    <View style={sheet.row}>
      {customData?.logo ? (
        <Image source={customData.logo} resizeMode="contain" style={sheet.logo} />
      ) : null}
      <View style={sheet.texts}>
        <Text numberOfLines={subtitle === null ? 2 : 1} style={sheet.title}>
          {title}
        </Text>
        {subtitle === null ? null : (
          <Text numberOfLines={1} style={sheet.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      <IconButtonMain
        icon={isPlaying ? icons.player.pause : icons.player.play}
        iconSize={ICON_SIZE}
        color={color.textPrimary}
        additionalContainerStyles={sheet.button}
        testID={CAST_MEDIA_DETAIL_TEST_IDS.ACTION_BUTTON}
        onPress={onPlay}
      />
    </View>
  );
}

export const CastMediaDetail = overridable(CastMediaDetailView, 'CastMediaDetail');
export { CastMediaDetail as default, CastMediaDetail as View };

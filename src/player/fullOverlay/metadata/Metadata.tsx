import { useTranslation } from 'react-i18next';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ASSET_TYPE, BLOCKING_REASON_TYPES } from '@/kit/constants/modelEnums';
import type { Asset } from '@/kit/guards/asset';
import { Image } from '@/kit/primitives/Image';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { dateTimeText } from '@/kit/utilities/timeTexts';
import { getEpisodeSubtitle } from '../../data/getEpisodeSubtitle';
import type { PlayerSeriesData } from '../../data/types';
import { getSizeForDevice } from '../../overlayState/sizes';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { Classifications } from './Classifications';
import { LiveBadge } from './LiveBadge';
import {
  ChannelContainer,
  getMetadataClassificationsStyles,
  MetadataContent,
  MetadataTextContent,
  SubTitle,
  SubTitle2,
  SubTitleRows,
  SubTitleRowsContainer,
  Title,
  TitleContainer,
} from './metadataParts';

export interface MetadataProps {
  asset: Asset;
  series?: PlayerSeriesData | null;
  blockingReason?: string | null;
  shouldShowAirtime?: boolean;
  /** Laid over the block's own. */
  styles?: {
    container?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    subtitleContainer?: StyleProp<ViewStyle>;
    channelContainer?: StyleProp<ViewStyle>;
    channelLogo?: StyleProp<ImageStyle>;
    channelNumber?: StyleProp<TextStyle>;
  };
}

const LOGO_SIZE = getSizeForDevice(48, 112);
const SEPARATOR = '·';

const getStyles = createThemedStyles(({ color }, theme) => ({
  title: { ...getFont(theme, isFactorTv ? 'hero' : 'h3'), color: color.textPrimary } as TextStyle,
  subtitleContainer: { flexDirection: 'row', alignItems: 'center', marginBottom: 3 },
  channelContainer: { height: LOGO_SIZE },
  channelLogo: { width: LOGO_SIZE, height: LOGO_SIZE, marginLeft: getSizeForDevice(8, 0) },
  channelNumber: {
    ...getFont(theme, 'h4'),
    color: color.textPrimary,
    marginRight: getSizeForDevice(8, 0),
    alignSelf: 'center',
    ...(isFactorTv && { position: 'absolute', right: LOGO_SIZE + getSizeForDevice(16) }),
  } as TextStyle,
}));

const isNumber = (value: unknown) =>
  value !== undefined && value !== null && value !== '' && !Number.isNaN(Number(value));

function getTitle(asset: Asset, series: PlayerSeriesData | null | undefined) {
  const { type, title, broadcastMetadata } = asset as Asset & {
    broadcastMetadata?: { label?: string | null };
  };
  if (type === ASSET_TYPE.CHANNEL) return broadcastMetadata?.label;
  return type === ASSET_TYPE.EPISODE && series ? series.series?.title : title;
}

/** Tells what plays, and where. */
export function Metadata({
  asset,
  series,
  blockingReason,
  shouldShowAirtime = false,
  styles = {},
}: MetadataProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getStyles(theme);
  const { start, end, isLive, channelLogo, ageClassification } = asset;
  const channelNumber = asset.number ?? asset.channelId;
  const hasNumber = isNumber(channelNumber);

  const isBlocked =
    blockingReason === BLOCKING_REASON_TYPES.AGE || blockingReason === BLOCKING_REASON_TYPES.ADULT;
  const title = isBlocked ? t('asset.blocked.title') : getTitle(asset, series);
  const subtitle = isBlocked
    ? t('asset.blocked.metadata')
    : (asset.subtitle ?? getEpisodeSubtitle(asset, Boolean(series)));

  const rowStyle = [sheet.subtitleContainer as ViewStyle, styles.subtitleContainer];
  const subtitleText = subtitle ? <SubTitle numberOfLines={1}>{subtitle}</SubTitle> : null;
  const badge = isLive ? <LiveBadge /> : null;
  return (
    <MetadataContent style={styles.container}>
      <ChannelContainer
        style={[
          sheet.channelContainer,
          !hasNumber && !channelLogo && { paddingRight: 0 },
          styles.channelContainer,
        ]}
      >
        {hasNumber ? (
          <Text style={[sheet.channelNumber, styles.channelNumber]}>{channelNumber}</Text>
        ) : null}
        {channelLogo ? (
          <Image
            source={channelLogo}
            resizeMode="contain"
            style={[sheet.channelLogo, styles.channelLogo]}
          />
        ) : null}
      </ChannelContainer>
      <MetadataTextContent testID={PLAYER_UI_TEST_IDS.HEADER_TITLE}>
        <TitleContainer>
          <Title testID="asset_title" numberOfLines={1} style={[sheet.title, styles.title]}>
            {title}
          </Title>
          {isFactorTv ? null : badge}
        </TitleContainer>
        <SubTitleRowsContainer>
          <SubTitleRows>
            <View testID="asset_metadata" style={rowStyle}>
              {ageClassification ? (
                <Classifications
                  classifications={ageClassification}
                  separator={SEPARATOR}
                  styles={getMetadataClassificationsStyles}
                >
                  {subtitleText}
                </Classifications>
              ) : (
                subtitleText
              )}
              {isFactorTv ? badge : null}
            </View>
            {shouldShowAirtime && start && end ? (
              <View testID="asset_airtime" style={rowStyle}>
                <SubTitle2>{dateTimeText(new Date(start), new Date(end), false)}</SubTitle2>
              </View>
            ) : null}
          </SubTitleRows>
        </SubTitleRowsContainer>
      </MetadataTextContent>
    </MetadataContent>
  );
}

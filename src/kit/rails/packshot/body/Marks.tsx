import { ASSET_TYPE } from '../../../constants/modelEnums';
import { ZindarsIcon } from '../../../primitives/Icon';
import { View } from '../../../primitives/View';
import { isPlatformWeb } from '../../../runtime/flags';
import { readTheme } from '../../../theme/readTheme';
import { AssetLabel } from '../../AssetLabel';
import type { BodyProps } from './bodyProps';
import {
  defaultRenderChannelOverlay,
  defaultRenderLiveBadge,
  defaultRenderPackshotActionButton,
  defaultRenderProgressBar,
} from './defaultRenderers';
import type { PartContext } from './partTypes';

interface MarksProps {
  body: BodyProps;
  context: PartContext;
}

const GEO_ICON_SIZE = isPlatformWeb ? 16 : 14;
const LOCK_SIZE = isPlatformWeb ? 32 : 24;

function TopRow({ body: { styles, theme, assetLabel, isGeoBlocked } }: Pick<MarksProps, 'body'>) {
  const { color, icons } = readTheme(theme);
  const { iconFont, iconName } = icons.details.geoBlocked;
  if (!assetLabel && !isGeoBlocked) return null;
  return (
    <View style={styles.topContentContainer}>
      {assetLabel ? (
        <View style={styles.assetLabelContainer}>
          <AssetLabel text={assetLabel} />
        </View>
      ) : null}
      {isGeoBlocked ? (
        <View style={styles.geoblockIconContainer}>
          <ZindarsIcon
            font={iconFont}
            name={iconName}
            size={GEO_ICON_SIZE}
            color={color.contrast1}
          />
        </View>
      ) : null}
    </View>
  );
}

const ChannelLock = ({ body: { styles, theme } }: Pick<MarksProps, 'body'>) => (
  <View style={styles.obscuredChannelContainer}>
    <ZindarsIcon
      font="materialIcons"
      name="lock"
      size={LOCK_SIZE}
      color={readTheme(theme).color.lighter2}
    />
  </View>
);

/** What lies over the picture, each over the one before. */
export function Marks({ body, context }: MarksProps) {
  const {
    renderChannelOverlay = defaultRenderChannelOverlay,
    renderLiveBadge = defaultRenderLiveBadge,
    renderProgressBar = defaultRenderProgressBar,
    renderPackshotActionButton = defaultRenderPackshotActionButton,
  } = body;
  const { theme, channelLogo, isChannel = false, isLive = false, isObscured, progress = 0 } = body;
  const isLiveEvent = body.type === ASSET_TYPE.LIVE_EVENT;
  const hasProgress = progress > 0;
  const hasBar = hasProgress && !isLiveEvent;
  const hasButton = body.actionIcon && !isObscured && !isChannel && !body.isSeeAll;
  return (
    <>
      <TopRow body={body} />
      {channelLogo && !isLiveEvent
        ? renderChannelOverlay(
            {
              hasBigChannelLogo: isChannel,
              channelLogo,
              orientation: body.orientation ?? 'landscape',
              styles: body.channelOverlayStyles,
              theme,
              progressBarDisplayed: hasProgress,
            },
            context,
          )
        : null}
      {isLive
        ? renderLiveBadge({ styles: body.liveBadgeStyles, hasProgressBar: hasBar }, context)
        : null}
      {hasBar
        ? renderProgressBar(
            {
              progress: isLive || isChannel ? body.dynamicProgress : progress,
              theme,
              styles: body.progressBarStyles,
              isLive,
            },
            context,
          )
        : null}
      {hasButton
        ? renderPackshotActionButton(
            {
              onPress: body.onPress,
              styles: body.actionButtonStyles,
              isHighlighted: body.isHighlighted,
              actionIcon: body.actionIcon,
              overrideDisplayIcon: body.type !== ASSET_TYPE.CUSTOM,
            },
            context,
          )
        : null}
      {isObscured && isChannel && channelLogo ? <ChannelLock body={body} /> : null}
    </>
  );
}

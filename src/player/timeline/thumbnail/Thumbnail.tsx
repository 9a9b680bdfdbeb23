/*
 * Places a preview picture above the seek bar, centred on the position being sought. Thumbnail
 * waits for the metadata and then mounts StreamThumbnail, which gets the picture from useThumbnail
 * and the size from getThumbnailBox. That size goes to the anchor, the container and the image
 * alike, so centring, clipping and scaling agree.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PlayerInstance } from '../../core/playerInstance';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { getSizeForDevice } from '../../overlayState/sizes';
import { classNames, dataTest } from '../../overlayState/webMarks';
import type { ThumbnailStyles } from '../bar/timelineStyles';
import { getThumbnailBox } from './boxSize';
import { ThumbnailImage } from './ThumbnailImage';
import { isOnBar, useThumbnail } from './useThumbnail';

/**
 * The default width and height are upper bounds, not the final size: in a box of 224 by 224 a 16:9
 * picture ends up 224 by 126.
 */
export const CONTAINER_WIDTH = getSizeForDevice(224, 363);
export const CONTAINER_HEIGHT = getSizeForDevice(224, 363);
export const CONTAINER_RADIUS = 4;
const DISTANCE = getSizeForDevice(32, 41);

interface AnchorProps {
  width: number;
  /** Percent of the bar. */
  left: number;
  className?: string;
  children?: ReactNode;
}

/**
 * The negative margin shifts the anchor by half its width, so its middle lies at `left`: a picture
 * 224 wide at 50 percent begins 112 left of the bar's centre. Having no height it takes up no
 * room, and without pointer events touches pass through it.
 */
export function ThumbnailAnchor({ width, left, className, children }: AnchorProps) {
  const place = { left: `${left}%`, marginLeft: -width / 2, width, height: 0 } as const;
  return (
    <View
      {...dataTest('Thumbnail-Anchor')}
      style={[{ position: 'absolute', pointerEvents: 'none' }, place, classNames(className)]}
    >
      {children}
    </View>
  );
}

interface ContainerProps {
  width: number;
  height: number;
  borderRadius: number;
  children?: ReactNode;
}

/**
 * `bottom` is measured from an anchor without height, so the box rises from that line with
 * DISTANCE between them. Hidden overflow cuts the picture to the rounded corners.
 */
export function ThumbnailContainer({ width, height, borderRadius, children }: ContainerProps) {
  return (
    <View
      {...dataTest('Thumbnail-Container')}
      style={[
        { position: 'absolute', overflow: 'hidden', bottom: DISTANCE },
        { width, height, borderRadius },
      ]}
    >
      {children}
    </View>
  );
}

interface ThumbnailProps {
  /** Percent of the bar; none while nothing is being sought. */
  progress?: number;
  isVisible?: boolean;
  className?: string;
  styles?: ThumbnailStyles;
  playerInstance: PlayerInstance;
}

/** The picture of the position being sought, above the bar. */
export function Thumbnail(props: ThumbnailProps) {
  const { loadedMetadata, durationTime } = usePlayerTimes(props.playerInstance);
  // Mounted anew for each stream: the next one may have pictures where this one has none.
  return loadedMetadata ? <StreamThumbnail {...props} duration={durationTime} /> : null;
}

function StreamThumbnail({
  progress = Number.NaN,
  isVisible = false,
  className,
  styles = {},
  playerInstance,
  duration,
}: ThumbnailProps & { duration: number }) {
  // Called before the early return and also while hidden, because the hook fetches a first picture
  // ahead of any drag.
  const thumbnail = useThumbnail({ progress, isVisible, playerInstance, duration });
  // Without `progress` the default is NaN, which fails both comparisons of isOnBar, so nothing is
  // drawn.
  if (!isVisible || !isOnBar(progress) || !thumbnail) return null;
  const { width: boxWidth = CONTAINER_WIDTH, height: boxHeight = CONTAINER_HEIGHT } = styles;
  const { width, height } = getThumbnailBox(
    { width: boxWidth, height: boxHeight },
    thumbnail,
    playerInstance.selectedVideoTrack,
  );
  return (
    <ThumbnailAnchor width={width} left={progress} className={className}>
      <ThumbnailContainer
        width={width}
        height={height}
        borderRadius={styles.borderRadius ?? CONTAINER_RADIUS}
      >
        <ThumbnailImage
          activeThumbnail={thumbnail}
          containerWidth={width}
          containerHeight={height}
        />
      </ThumbnailContainer>
    </ThumbnailAnchor>
  );
}

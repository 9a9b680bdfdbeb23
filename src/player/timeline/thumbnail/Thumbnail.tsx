import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerThumbnail } from '../../core/types';
import { getSizeForDevice } from '../../ui/sizes';
import { useEventListener } from '../../ui/useEventListener';
import { usePlayerTimes } from '../../ui/usePlayerTimes';
import { classNames, dataTest } from '../../ui/webMarks';
import { getBarGeometry, getTarget } from '../bar/geometry';
import type { ThumbnailStyles } from '../bar/timelineStyles';
import { getThumbnailBox } from './boxSize';
import { ThumbnailImage } from './ThumbnailImage';
import { ThumbnailLoader } from './thumbnailLoader';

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

function getPosition(player: PlayerInstance, progress: number, duration: number): number {
  const inputs = { playerInstance: player, programRange: null, isSyntheticChannel: false };
  return getTarget(getBarGeometry(inputs), progress, duration);
}

const isOnBar = (progress: number) => progress >= 0 && progress <= 100;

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
  const [thumbnail, setThumbnail] = useState<PlayerThumbnail | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [loader] = useState(
    () =>
      new ThumbnailLoader((loaded) => {
        setThumbnail(loaded);
        if (!loaded) setHasFailed(true);
      }),
  );

  useEffect(() => {
    loader.start();
    return () => loader.cancel();
  }, [loader]);

  const request = useEffectEvent((percent: number) => {
    if (!isVisible && loader.record.preloadedUrl) return;
    loader.request(playerInstance, getPosition(playerInstance, percent, duration));
  });
  // At rest the first picture is fetched ahead, so that a drag shows one at once. That waits until
  // the stream plays: nothing may hold its own first picture up.
  const [hasPlayed, setHasPlayed] = useState(playerInstance.playing);
  useEventListener('playing', () => setHasPlayed(true), playerInstance);
  const wished = isOnBar(progress) ? progress : hasPlayed ? 0 : null;
  useEffect(() => {
    if (!hasFailed && wished !== null) request(wished);
  }, [hasFailed, wished]);

  if (!isVisible || !isOnBar(progress) || hasFailed || !thumbnail) return null;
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

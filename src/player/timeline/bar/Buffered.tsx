/*
 * Draws the loaded parts of the stream as translucent strips on the timeline bar. The player's
 * time events call a throttled refresh, which turns the buffered ranges into percentages and
 * stores them in state, and the strips are drawn from that state. Until the metadata is loaded,
 * nothing is measured or drawn.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { I18nManager, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThrottleFn } from '@/kit/utilities/useThrottleFn';
import type { PlayerInstance } from '../../core/playerInstance';
import type { TimeRange } from '../../core/types';
import { useEventListener } from '../../hooks/useEventListener';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { classNames, dataTest } from '../../overlayState/webMarks';
import { locateOnBar } from './geometry';

const REFRESH_INTERVAL = 300;

const styles = StyleSheet.create({
  box: { position: 'absolute', width: '100%', height: '100%', overflow: 'hidden' },
  range: {
    position: 'absolute',
    height: '100%',
    maxWidth: '100%',
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
});

interface BufferedProps {
  playerInstance: PlayerInstance;
  className?: string;
  duration: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The width is the distance between the two located ends: if they land at 20 and 35 percent, the
 * strip starts at 20 and is 15 wide. Ranges with a missing, NaN or infinite end are dropped first,
 * as they give no usable percentage.
 */
function toBar(player: PlayerInstance, ranges: TimeRange[], duration: number) {
  const locate = locateOnBar(player, duration);
  return ranges
    .filter((range) => Number.isFinite(range?.start) && Number.isFinite(range?.end))
    .map(({ start, end }) => ({ start, left: locate(start), width: locate(end) - locate(start) }));
}

export function Buffered({
  playerInstance,
  className = '',
  duration,
  style = null,
}: BufferedProps) {
  const [ranges, setRanges] = useState<ReturnType<typeof toBar>>([]);
  const { loadedMetadata } = usePlayerTimes(playerInstance);

  const refresh = () => {
    if (loadedMetadata) setRanges(toBar(playerInstance, playerInstance.bufferedRanges, duration));
  };
  const { run } = useThrottleFn(refresh, { wait: REFRESH_INTERVAL });
  useEventListener('timeupdate', run, playerInstance);
  // Measures as soon as the metadata is there, without waiting for the next `timeupdate`. As an
  // effect event it reads the latest `duration` without making it a reason to run the effect
  // again.
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    if (loadedMetadata) refreshNow();
  }, [loadedMetadata]);

  if (!loadedMetadata) return null;
  // In right-to-left layouts the same percentage is measured from the right edge.
  const side = I18nManager.isRTL ? 'right' : 'left';
  return (
    <View style={[styles.box, { pointerEvents: 'none' }]}>
      {ranges.map(({ start, left, width }) => (
        <View
          key={`BufferedRange-${start}`}
          {...dataTest('Buffered-Range')}
          style={[
            styles.range,
            { [side]: `${left}%`, width: `${width}%` },
            style,
            classNames(className, 'Buffered'),
          ]}
        />
      ))}
    </View>
  );
}

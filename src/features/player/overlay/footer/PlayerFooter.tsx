import { View } from 'react-native';
import { Device } from '@/base/device';
import { LinearGradient } from '@/platform/gradient';
import type { PlayerEventName, PlayerInstance } from '@/player/core';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';
import { FadeView, Icon } from '@/ui';
import type { FooterIcon, PlayerFooterProps } from '../types';
import { useSideInsets } from '../useSideInsets';
import { appPlayerFooterStyles as styles } from './appPlayerFooterStyles';
import { ProgressBar } from './ProgressBar';
import { isSynthetic } from './progressLabels';

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)'] as const;
const FADE_DURATION = 150;

/** "waiting" also comes when a load begins. */
const LOADING_EVENTS: PlayerEventName[] = ['loadedmetadata', 'waiting', 'durationchange'];
const readLoading = (player: PlayerInstance | null | undefined) => ({
  isLoaded: player?.isMetadataLoaded ?? false,
});

const toIcon = ({ key, name, onPress, style }: FooterIcon) => (
  <Icon
    key={key}
    name={name}
    testID={`${key}_button`}
    onPress={() => onPress()}
    style={[styles.icon, style]}
  />
);

/** The strip at the bottom: the seek bar with its times, and an icon or two beside it. */
export function PlayerFooter({
  playerInstance,
  leftIcons,
  rightIcons,
  style,
  ...bar
}: PlayerFooterProps) {
  const { sides, bottom } = useSideInsets();
  const { isLoaded } = usePlayerSnapshot(playerInstance, LOADING_EVENTS, readLoading);
  // Before that the position would stand at the beginning, and then jump.
  const hasPosition = isLoaded || bar.progressReplace !== false;
  return (
    <View style={[styles.box, style, { paddingBottom: bottom }]}>
      <LinearGradient colors={SHADE} style={styles.shade} />
      <View style={[styles.row, sides]}>
        {isSynthetic(bar.item) ? null : leftIcons.map(toIcon)}
        {playerInstance && hasPosition ? (
          <FadeView duration={FADE_DURATION}>
            <ProgressBar {...bar} playerInstance={playerInstance} style={styles.bar} />
          </FadeView>
        ) : (
          <View style={styles.bar} />
        )}
        {Device.isWeb ? rightIcons.map(toIcon) : null}
      </View>
    </View>
  );
}

import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet } from 'react-native';
import { SECOND } from '@/base/time/units';
import { ActionButton, IconButton, Loader } from '@/kit/controls';
import type { Asset } from '@/kit/guards/asset';
import { isBroadcast, isLive } from '@/kit/guards/assetKinds';
import { SafeAreaView, Text, View } from '@/kit/primitives';
import { readTheme, useTheme } from '@/kit/theme';
import type { PlayerInstance } from '@/player/core';
import type { PlayerEventName } from '@/player/core/types';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';
import { usePlayerTrouble } from '@/player/hooks/usePlayerTrouble';
import { Timeline } from '@/player/timeline/bar/Timeline';
import { BackButton } from '../parts/PageHeader';
import { getPageStyles } from '../parts/pageStyles';

const STAY = 4 * SECOND;
const STEP = 10 * SECOND;
const BIG_BUTTON = 64;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  content: { flex: 1, padding: 20, justifyContent: 'space-between' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  middle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 40 },
  play: { width: BIG_BUTTON, height: BIG_BUTTON, borderRadius: BIG_BUTTON / 2 },
  footer: { minHeight: 40, paddingHorizontal: 24, paddingBottom: 16 },
});

const EVENTS: PlayerEventName[] = ['playing', 'paused', 'waiting', 'canplay', 'loadedmetadata'];
const readState = (player: PlayerInstance | null | undefined) => ({
  isPaused: player?.paused ?? true,
  isLoaded: player?.isMetadataLoaded ?? false,
});

/** Leave by themselves while something plays and nobody touches them. */
function useFadingControls(isPaused: boolean) {
  const [shownAt, setShownAt] = useState(Date.now);
  const isShown = isPaused || shownAt > 0;
  useEffect(() => {
    if (isPaused || !shownAt) return;
    const timer = setTimeout(() => setShownAt(0), STAY);
    return () => clearTimeout(timer);
  }, [isPaused, shownAt]);
  return { isShown, show: () => setShownAt(Date.now()), hide: () => setShownAt(0) };
}

export function Controls({ player, asset }: { player: PlayerInstance; asset: Asset }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const sheet = getPageStyles(theme);
  const { icons } = readTheme(theme);
  const { isPaused, isLoaded } = usePlayerSnapshot(player, EVENTS, readState);
  const { failure } = usePlayerTrouble(player);
  const { isShown, show, hide } = useFadingControls(isPaused);
  const { start, end } = asset;
  const programRange = isBroadcast(asset) && start && end ? { start, end } : undefined;
  const act = (action: () => void) => () => {
    action();
    show();
  };
  if (!isShown) {
    return (
      <Pressable
        accessibilityLabel={t('common.show')}
        style={StyleSheet.absoluteFill}
        onPress={show}
        onHoverIn={show}
      />
    );
  }
  return (
    <View style={styles.layer}>
      <Pressable tabIndex={-1} aria-hidden style={StyleSheet.absoluteFill} onPress={hide} />
      <SafeAreaView style={[styles.content, { pointerEvents: 'box-none' }]}>
        <View style={styles.header}>
          <BackButton />
          <Text style={[sheet.subheading, styles.title]} numberOfLines={1}>
            {asset.title}
          </Text>
        </View>
        {failure ? (
          <Text style={sheet.body} accessibilityRole="alert">
            {failure.errorMessage}
          </Text>
        ) : null}
        {isLoaded ? (
          <View style={styles.middle}>
            <IconButton
              icon={icons.player.seekBackward}
              iconSize={36}
              accessibilityLabel="-10 s"
              onPress={act(() => player.backward(STEP))}
            />
            <ActionButton
              icon={isPaused ? icons.player.play : icons.player.pause}
              iconSize={36}
              accessibilityLabel={t(isPaused ? 'asset.playback.playButton' : 'player.pause')}
              additionalContainerStyles={styles.play}
              onPress={act(() => (isPaused ? player.play() : player.pause()))}
            />
            <IconButton
              icon={icons.player.seekForward}
              iconSize={36}
              accessibilityLabel="+10 s"
              onPress={act(() => player.forward(STEP))}
            />
          </View>
        ) : (
          <View style={styles.middle}>
            <Loader />
          </View>
        )}
        <View style={styles.footer}>
          {isLoaded ? (
            <Timeline
              playerInstance={player}
              programRange={programRange}
              forceLiveTime={isLive(asset)}
              shouldShowProgressTime
            />
          ) : null}
        </View>
      </SafeAreaView>
    </View>
  );
}

/*
 * Keeps a running text log of what a player reports. An effect adds one listener per event name to
 * the player it is given, and each listener turns its event into one line of text. The state holds
 * those lines newest first, for a single text element to draw. When the player changes or the
 * component goes away, the same listeners are taken off again.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEventName } from '../core/types';

const KEPT = 200;

/** All but the one that would flood the log. */
const EVENTS = Object.keys({
  loadedmetadata: true,
  durationchange: true,
  play: true,
  pause: true,
  playing: true,
  paused: true,
  waiting: true,
  buffering: true,
  canplay: true,
  seeking: true,
  seeked: true,
  seekingoutofdvr: true,
  ended: true,
  error: true,
  troublechange: true,
  bitratechange: true,
  volumechange: true,
  mutedchanged: true,
  addtexttrack: true,
  audiotrackchanged: true,
  texttrackchanged: true,
  videotrackchanged: true,
  castingstarted: true,
  castingended: true,
  adbreaksrescheduled: true,
  adbreakstarted: true,
  adstarted: true,
  adtracking: true,
  adskippable: true,
  adbreakended: true,
} satisfies Record<Exclude<PlayerEventName, 'timeupdate'>, true>) as PlayerEventName[];

const styles = StyleSheet.create({
  log: { flex: 1, minHeight: 160, backgroundColor: '#16181d', borderRadius: 8, padding: 12 },
  line: { color: '#b9c0cc', fontFamily: 'monospace', fontSize: 12, lineHeight: 18 },
});

/** The player's events as they come, newest first. */
export function EventLog({ player }: { player: PlayerInstance }) {
  const [lines, setLines] = useState<string[]>([]);

  useEffect(() => {
    // The pairs are kept because removal needs the very function that was added, and each listener
    // closes over its own name.
    const listeners = EVENTS.map((name) => {
      const listener = (event: unknown) => {
        const line = event ? `${name} ${JSON.stringify(event)}` : name;
        // The updater form reads the latest lines, so several events before one render all stay.
        // With 200 lines held, the next one pushes out the oldest.
        setLines((known) => [line, ...known].slice(0, KEPT));
      };
      player.addEventListener(name, listener);
      return { name, listener };
    });
    return () => {
      for (const { name, listener } of listeners) player.removeEventListener(name, listener);
    };
  }, [player]);

  return (
    <ScrollView style={styles.log} testID="player-events">
      {/* One element: events come by the dozen while a stream starts, and that must stay cheap. */}
      <Text style={styles.line}>{lines.join('\n')}</Text>
    </ScrollView>
  );
}

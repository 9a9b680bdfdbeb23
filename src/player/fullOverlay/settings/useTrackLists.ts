/*
 * Reads the player's audio, text and video tracks into labelled rows and returns them with two
 * functions that apply a choice. The rows are state, only as fresh as the last read: on mount or a
 * change of player, once the language names have loaded, on the events listed below and, for
 * quality alone, right after a choice. Without a player nothing is read and the lists stay as they
 * were.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { adjustPlayer } from '../../core/adjustPlayer';
import { TrackType } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerEventName, PlayerTrack } from '../../core/types';
import { loadLanguageNames } from './languageNames';
import { AUTO_QUALITY_ID, parseQualityTracks, type QualityEntry } from './qualityTracks';
import { getTrackLabel } from './trackLabels';

interface TrackEntry {
  track: PlayerTrack;
  text: string;
}

interface TrackLists {
  audio: TrackEntry[];
  subtitles: TrackEntry[];
  quality: QualityEntry[];
}

const NOT_READ: TrackLists = { audio: [], subtitles: [], quality: [] };

const EVENTS: PlayerEventName[] = [
  'loadedmetadata',
  'texttrackchanged',
  'audiotrackchanged',
  'videotrackchanged',
];

const withTexts = (tracks: readonly PlayerTrack[]): TrackEntry[] =>
  tracks.map((track) => ({ track, text: getTrackLabel(track, tracks) }));

/** Of tracks that read alike one is kept, the selected one if there is any. */
function mergeAlike(tracks: readonly PlayerTrack[]): PlayerTrack[] {
  const kept = new Map<string, PlayerTrack>();
  for (const track of tracks) {
    const label = getTrackLabel(track, tracks);
    // Setting a key that is already there keeps its place in the map, so a selected track takes
    // over the row of its first twin. With the labels English, French, English and the third
    // selected, the result is the third track, then the second.
    if (track.selected || !kept.has(label)) kept.set(label, { ...track, label });
  }
  return [...kept.values()];
}

const readQuality = (player: PlayerInstance, chosen?: QualityEntry): QualityEntry[] =>
  parseQualityTracks(player.videoTracks, player.selectedVideoTrack, player.videoTrack, chosen);

/** What the stream offers to choose from, with the texts in which the viewer reads it. */
export function useTrackLists(player: PlayerInstance | null | undefined) {
  const [lists, setLists] = useState(NOT_READ);

  const refresh = useEffectEvent(() => {
    if (!player) return;
    setLists({
      audio: withTexts(mergeAlike(player.audioTracks)),
      subtitles: withTexts(player.textTracks),
      quality: readQuality(player),
    });
  });

  useEffect(() => {
    let isMounted = true;
    // Adding and removing need the same function; a fresh arrow in the cleanup would leave this
    // one on the player.
    const listener = () => refresh();
    listener();
    void loadLanguageNames().then(() => {
      if (isMounted) listener();
    });
    for (const name of EVENTS) player?.addEventListener(name, listener);
    return () => {
      isMounted = false;
      for (const name of EVENTS) player?.removeEventListener(name, listener);
    };
  }, [player]);

  const chooseQuality = (row: QualityEntry) => {
    if (!player) return;
    adjustPlayer(player, { videoTrack: row.id === AUTO_QUALITY_ID ? null : (row as PlayerTrack) });
    // Read at once with the chosen row handed over, without waiting for an event; audio and
    // subtitles keep their rows.
    const quality = readQuality(player, row);
    setLists((known) => ({ ...known, quality }));
  };
  const chooseTrack = (track: PlayerTrack) =>
    adjustPlayer(
      player,
      track.type === TrackType.Text ? { textTrack: track } : { audioTrack: track },
    );
  return { ...lists, chooseQuality, chooseTrack };
}

/*
 * Applies the remembered or preferred sound and subtitles when the tracks of the stream or the
 * remembered ids change. The snapshot keeps its value while the track ids stay the same, so other
 * news from the player does not start a new choice.
 */
import { useEffect, useEffectEvent } from 'react';
import type { PlayerEventName, PlayerInstance, PlayerTrack } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { usePlayerSnapshot } from '@/player/hooks/usePlayerSnapshot';
import { useLanguageSettingsContext } from '@/state/contexts';

const EVENTS: PlayerEventName[] = ['loadedmetadata', 'addtexttrack', 'audiotrackchanged'];

const readTracks = (player: PlayerInstance | null | undefined) => ({
  audioTracks: player?.audioTracks ?? [],
  textTracks: player?.textTracks ?? [],
});

const namesOf = (tracks: readonly PlayerTrack[]) => tracks.map(({ id }) => id).join();

/**
 * Compares ids in their order, because `readTracks` may return new arrays for the same tracks. A
 * change in a label alone goes unnoticed.
 */
const haveSameTracks = (one: ReturnType<typeof readTracks>, other: ReturnType<typeof readTracks>) =>
  namesOf(one.audioTracks) === namesOf(other.audioTracks) &&
  namesOf(one.textTracks) === namesOf(other.textTracks);

const findById = (tracks: readonly PlayerTrack[], id: number | string | undefined) =>
  tracks.find((track) => track.id === id);

/** Each stream begins with the sound and subtitles that were chosen for the one before. */
export function useRememberedTracks(player: PlayerInstance | null): void {
  const tracks = usePlayerSnapshot(player, EVENTS, readTracks, haveSameTracks);
  const { selectedPlayerAudioId, selectedPlayerTextId, getPreferredLanguageSettings } =
    useLanguageSettingsContext();

  // Waits until both lists have an entry. The remembered id goes first, then the preferred
  // language, then the first track of the list.
  const choose = useEffectEvent(() => {
    const { audioTracks, textTracks } = tracks;
    if (!player || audioTracks.length === 0 || textTracks.length === 0) return;
    const preferred = getPreferredLanguageSettings(tracks);
    const audio =
      findById(audioTracks, selectedPlayerAudioId) ?? preferred.audioTrack ?? audioTracks[0];
    const text =
      findById(textTracks, selectedPlayerTextId) ?? preferred.subtitleTrack ?? textTracks[0];
    // A track that is already current is not set again, so a repeated run leaves the player alone.
    if (audio && audio.id !== player.audioTrack?.id) adjustPlayer(player, { audioTrack: audio });
    if (text && text.id !== player.textTrack?.id) adjustPlayer(player, { textTrack: text });
  });
  useEffect(() => {
    // Names the values whose change starts the effect; `choose` itself reads them, along with the
    // latest player.
    void [tracks, selectedPlayerAudioId, selectedPlayerTextId];
    choose();
  }, [tracks, selectedPlayerAudioId, selectedPlayerTextId]);
}

/*
 * Turns the player's tracks into rows for a list, and a pressed row back into a track. A choice
 * goes two ways: its id to the language settings, where it outlasts the stream, and the track
 * itself to the player.
 */
import type { PlayerInstance, PlayerTrack } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { useLanguageSettingsContext } from '@/state/contexts';
import { useTracks } from '../trackChoice';
import type { SelectBoxItem } from './SelectBox';
import { getTrackLabel } from './trackLabel';

type GetName = (track: { language: string }) => string;

/**
 * A track in `eng` is looked up by the settings as `En`. When no track is chosen, no row is
 * marked.
 */
const toRows = (
  tracks: readonly PlayerTrack[],
  chosen: PlayerTrack | null,
  getName: GetName,
): SelectBoxItem[] =>
  tracks.map((track) => ({
    id: track.id,
    label: track.label,
    language: getName({ language: getTrackLabel(track) }),
    isSelected: track.id === chosen?.id,
  }));

/** The languages of the stream as rows, and what a press on one does. Later streams follow suit. */
export function useTrackRows(player: PlayerInstance | null) {
  const { audioTracks, textTracks, audioTrack, textTrack, hasAudioChoice, hasTextChoice } =
    useTracks(player);
  const settings = useLanguageSettingsContext((value) => ({
    getAudioTrackLabel: value.getAudioTrackLabel,
    getTextTrackLabel: value.getTextTrackLabel,
    setAudioId: value.setSelectedPlayerAudioId,
    setTextId: value.setSelectedPlayerTextId,
  }));

  return {
    hasAudioChoice,
    hasTextChoice,
    audioRows: toRows(audioTracks, audioTrack, settings.getAudioTrackLabel),
    textRows: toRows(textTracks, textTrack, settings.getTextTrackLabel),
    // A row carries only the id, so the player's own track object is looked up again by it. An id
    // that is no longer in the list gives null.
    chooseAudio({ id }: SelectBoxItem) {
      settings.setAudioId(id);
      adjustPlayer(player, { audioTrack: audioTracks.find((track) => track.id === id) ?? null });
    },
    chooseText({ id }: SelectBoxItem) {
      settings.setTextId(id);
      adjustPlayer(player, { textTrack: textTracks.find((track) => track.id === id) ?? null });
    },
  };
}

/*
 * Holds the text, audio and video tracks last reported by the engine and works out which change
 * events a new report calls for. `replace` notes the old selection, swaps the lists and compares;
 * sending the returned events is left to the caller. The text list gets an extra entry that stands
 * for subtitles being off.
 */
import { TrackKind, TrackType } from './constants';
import { type EngineTracks, NO_TRACKS } from './engineDriver';
import type { PlayerTrack } from './types';

type TrackEvent = 'addtexttrack' | 'texttrackchanged' | 'audiotrackchanged' | 'videotrackchanged';

const SUBTITLES_OFF: PlayerTrack = {
  id: 'empty',
  label: '',
  language: '',
  kind: TrackKind.Empty,
  type: TrackType.Text,
  selected: true,
};

const selectedIn = (tracks: PlayerTrack[]) => tracks.find((track) => track.selected);

const withNames = (tracks: PlayerTrack[]): PlayerTrack[] =>
  tracks.map((track) => ({ ...track, name: track.label }));

function withOff(tracks: PlayerTrack[]): PlayerTrack[] {
  // The off entry is selected exactly when no real track is, so the list has a selection either
  // way.
  return [{ ...SUBTITLES_OFF, selected: !selectedIn(tracks) }, ...tracks];
}

/**
 * No track at all counts as off too, and case is ignored.
 */
export const isSubtitlesOff = (track: PlayerTrack | null): boolean =>
  !track || [track.kind, track.id].some((text) => text.toLowerCase() === TrackKind.Empty);

/** The engine's tracks, kept as the same lists until the engine reports a change. */
export class TrackLists {
  text: PlayerTrack[] = [];
  audio: PlayerTrack[] = [];
  video: PlayerTrack[] = [];

  get selectedText() {
    return selectedIn(this.text) ?? null;
  }

  get selectedAudio() {
    return selectedIn(this.audio) ?? null;
  }

  get selectedVideo() {
    return selectedIn(this.video);
  }

  clear(): void {
    this.replace(NO_TRACKS);
    // Removes even the off entry. The next `replace` then grows the list from 0 to at least 1 and
    // reports `addtexttrack`, also for a stream without subtitles.
    this.text = [];
  }

  /** Names the events that the change calls for. */
  replace(tracks: EngineTracks): TrackEvent[] {
    const before = {
      texts: this.text.length,
      text: this.selectedText?.id,
      audio: this.selectedAudio?.id,
      video: this.selectedVideo?.id,
    };
    this.text = withOff(withNames(tracks.text));
    this.audio = withNames(tracks.audio);
    this.video = tracks.video;
    const events: TrackEvent[] = [];
    if (this.text.length > before.texts) events.push('addtexttrack');
    if (this.selectedText?.id !== before.text) events.push('texttrackchanged');
    if (this.selectedAudio?.id !== before.audio) events.push('audiotrackchanged');
    if (this.selectedVideo?.id !== before.video) events.push('videotrackchanged');
    return events;
  }
}

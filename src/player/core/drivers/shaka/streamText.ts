import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import { TrackKind, TrackType } from '../../constants';
import type { PlayerTrack } from '../../types';
import { toKind } from './trackKind';

type Text = shaka.extern.TextTrack;

const idOfText = ({ language, label, kind, forced }: Text) =>
  [language, label, kind, forced && 'forced'].filter(Boolean).join(' ');

/** The subtitles of one stream. */
export class StreamText {
  private readonly player: shaka.Player;
  /** The engine has a track that nobody chose. */
  private isOpening = false;

  constructor(player: shaka.Player) {
    this.player = player;
  }

  /**
   * In HLS the engine learns where subtitles belong from the pictures that it appends, and only if it has
   * had a track before. The viewer's first choice would wait for the next piece of the picture: seconds,
   * and in a paused player for ever. So the stream begins with a track, which goes before the engine asks
   * for anything of it.
   */
  open(): void {
    const tracks = this.player.getTextTracks();
    const [first] = tracks;
    // With forced ones among them, the engine chooses itself.
    if (!first || tracks.some(({ forced }) => forced)) return;
    this.isOpening = true;
    const { language } = first;
    this.player.configure({ preferredText: [{ language, role: '', format: '', forced: false }] });
    this.player.addEventListener('trackschanged', () => {
      if (!this.isOpening || !this.player.getTextTracks().some(({ active }) => active)) return;
      this.isOpening = false;
      this.player.selectTextTrack(null);
    });
  }

  read(): PlayerTrack[] {
    return this.player.getTextTracks().map((track) => ({
      id: idOfText(track),
      label: track.label ?? '',
      language: track.language,
      kind: toKind(track.kind, TrackKind.Subtitles),
      type: TrackType.Text,
      selected: track.active && !this.isOpening,
    }));
  }

  select(chosen: PlayerTrack | null): void {
    const track = this.player.getTextTracks().find((one) => idOfText(one) === chosen?.id);
    if (this.isOpening && !track) return;
    this.isOpening = false;
    this.player.selectTextTrack(track ?? null);
  }
}

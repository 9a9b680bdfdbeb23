import type { PlayerTrack } from '../../core/types';

export const AUTO_QUALITY_ID = '-1';

/** The automatic one, or a video track. */
export interface QualityEntry extends Partial<PlayerTrack> {
  id: string;
  label: string;
  selected: boolean;
}

/** The best track of each height. */
function pickByHeight(tracks: readonly PlayerTrack[]): PlayerTrack[] {
  const best = new Map<number, PlayerTrack>();
  for (const track of tracks) {
    const { height = 0, bitrate = 0 } = track;
    if (bitrate >= (best.get(height)?.bitrate ?? 0)) best.set(height, track);
  }
  return [...best.values()].sort((one, other) => (other.height ?? 0) - (one.height ?? 0));
}

/**
 * The rows among which the viewer chooses. `chosen` is the one just pressed, which the player may not
 * report yet; without a `videoTrack` the player chooses by itself.
 */
export function parseQualityTracks(
  videoTracks: readonly PlayerTrack[],
  selectedVideoTrack: PlayerTrack | null | undefined,
  videoTrack: PlayerTrack | null | undefined,
  chosen?: Pick<QualityEntry, 'id'> | null,
): QualityEntry[] {
  const isSelected = ({ id, selected }: PlayerTrack) =>
    Boolean(videoTrack) && (chosen ? id === chosen.id : selected);
  const rows = pickByHeight(videoTracks).map((track) => ({
    ...track,
    label: `${track.height}p`,
    selected: isSelected(track),
  }));
  const isAuto = !rows.some(({ selected }) => selected);
  const { height, bitrate } = selectedVideoTrack ?? {};
  const label = isAuto && height ? `Auto (${height}p)` : 'Auto';
  return [{ id: AUTO_QUALITY_ID, label, selected: isAuto, height, bitrate }, ...rows];
}

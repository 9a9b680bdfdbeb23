import { TrackKind } from '../../constants';

const KINDS: string[] = Object.values(TrackKind);

export const toKind = (kind: string | null | undefined, fallback: TrackKind): TrackKind =>
  kind && KINDS.includes(kind) ? (kind as TrackKind) : fallback;

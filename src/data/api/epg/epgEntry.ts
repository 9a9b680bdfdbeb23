import type { ChannelRecord, ProgramDetail } from '@/models/records/catalogue';

/** Moments in ms since 1970. */
interface EpgWindow {
  from: number;
  to: number;
}

/** What is known of one channel: all its programmes within the windows of `range`. */
export interface EpgEntry {
  range: EpgWindow[];
  channel: ChannelRecord;
  /** Unique by id, sorted by start. */
  programs: ProgramDetail[];
}

const touches = (program: ProgramDetail, { from, to }: EpgWindow) =>
  program.end >= from && program.start <= to;

/** Adds a window and joins those that overlap or touch. */
export function mergeRanges(stored: readonly EpgWindow[] = [], added: EpgWindow): EpgWindow[] {
  const merged: EpgWindow[] = [];
  for (const window of [...stored, added].sort((a, b) => a.from - b.from)) {
    const last = merged.at(-1);
    if (last && window.from <= last.to) last.to = Math.max(last.to, window.to);
    else merged.push({ ...window });
  }
  return merged;
}

/**
 * Puts the programmes received for a window in the place of those that were known there, so a programme
 * that has moved or was cancelled does not stay behind.
 */
export function mergePrograms(
  stored: readonly ProgramDetail[] = [],
  received: readonly ProgramDetail[],
  window: EpgWindow,
): ProgramDetail[] {
  const byId = new Map(received.map((program) => [program.id, program]));
  const kept = stored.filter((program) => !touches(program, window) && !byId.has(program.id));
  return [...kept, ...byId.values()].sort((a, b) => a.start - b.start);
}

export const isRangeCached = (range: readonly EpgWindow[], { from, to }: EpgWindow) =>
  range.some((window) => window.from <= from && window.to >= to);

/** Programmes that end or start exactly at an edge of the window belong to it. */
export const getProgramSlice = (programs: readonly ProgramDetail[], window: EpgWindow) =>
  programs.filter((program) => touches(program, window));

/** Forgets what nobody can ask for any more; nothing is left of an entry that lies wholly before `moment`. */
export function dropBefore(entry: EpgEntry, moment: number): EpgEntry | undefined {
  const range = entry.range
    .filter(({ to }) => to > moment)
    .map(({ from, to }) => ({ from: Math.max(from, moment), to }));
  if (!range.length) return undefined;
  return { ...entry, range, programs: entry.programs.filter(({ end }) => end >= moment) };
}

/** Usual lengths as JSON text: of the short fields together, of a picture's address, of a name. */
const FRAME = 520;
const ADDRESS = 60;
const NAME = 20;

/** Rough length of the entry as JSON text, without the cost of writing it. */
export function estimateSize({ programs }: EpgEntry): number {
  let size = 0;
  for (const { longDescription, images, actors } of programs) {
    size += FRAME + (longDescription?.length ?? 0);
    size += ADDRESS * (images?.length ?? 0) + NAME * (actors?.length ?? 0);
  }
  return size;
}

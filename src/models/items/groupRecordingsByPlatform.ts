import type { RecordingPlatform } from '../records/catalogue';
import type { RecordingPlatformIds } from './types';

interface PlatformRecord {
  id: number;
  programId: number;
  platform: RecordingPlatform;
}

export interface GroupedRecording<R> {
  /** The record to show; absent when none of the programme's records has a known platform. */
  value?: R;
  ids: RecordingPlatformIds;
}

/**
 * The middleware lists one record for each recording and platform. This merges them into one entry
 * for each programme, in order of first appearance; the record of the apps' platform is shown.
 */
export function groupRecordingsByPlatform<R extends PlatformRecord>(
  records: readonly R[],
): GroupedRecording<R>[] {
  const programs = new Map<number, { go?: R; iptv?: R }>();
  for (const record of records) {
    let program = programs.get(record.programId);
    if (!program) {
      program = {};
      programs.set(record.programId, program);
    }
    if (record.platform === 'go') program.go ??= record;
    else if (record.platform === 'iptv') program.iptv ??= record;
  }
  return Array.from(programs.values(), ({ go, iptv }) => {
    const ids: RecordingPlatformIds = {};
    if (go) ids.go = go.id;
    if (iptv) ids.iptv = iptv.id;
    return { value: go ?? iptv, ids };
  });
}

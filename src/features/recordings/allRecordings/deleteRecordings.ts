import { isNoNetwork } from '@/models/failures/failureKinds';
import { toFailure } from '@/models/failures/failureRecord';
import { requireNetwork } from '@/models/failures/requireNetwork';
import type { MiddlewareAnswer } from '@/models/records/home';
import type { DeleteRecordingParams, SeriesRecordingParams } from '@/models/records/television';
import { defaultRecStorage } from '@/models/rules/recordingHelpers';

/** Ids travel in the address, whose length servers limit. */
const GROUP_SIZE = 100;

interface Requests {
  deleteRecording(params: DeleteRecordingParams): Promise<MiddlewareAnswer>;
  stopSeriesRecording(params: SeriesRecordingParams): Promise<MiddlewareAnswer>;
}

export interface Deletable {
  /** One recording's ids. */
  id: string;
  title: string;
}

interface SeriesToStop {
  seriesId: number | undefined;
  episodes: readonly Deletable[];
}

export interface DeletionResult {
  left: Deletable[];
  /** Why. */
  error?: unknown;
}

/**
 * Stops whole series and deletes recordings, in groups that wait for each other. What fails is left,
 * the episodes of a series that goes on among it: they would only be planned again.
 */
export async function deleteRecordings(
  requests: Requests,
  series: readonly SeriesToStop[],
  single: readonly Deletable[],
  onProgress: (done: number) => void,
): Promise<DeletionResult> {
  const result: DeletionResult = { left: [] };
  const leave = (recordings: readonly Deletable[], error: unknown) => {
    result.left.push(...recordings);
    result.error ??= error;
  };

  const stopped = await Promise.all(
    series.map(async ({ seriesId = '', episodes }) => {
      try {
        await requireNetwork();
        await requests.stopSeriesRecording({ seriesId, storage: defaultRecStorage });
        return episodes;
      } catch (error) {
        leave(episodes, error);
        return [];
      }
    }),
  );

  const wanted = [...stopped.flat(), ...single];
  for (let first = 0; first < wanted.length; first += GROUP_SIZE) {
    const group = wanted.slice(first, first + GROUP_SIZE);
    try {
      await requireNetwork();
      await requests.deleteRecording({ recordingIds: group.map(({ id }) => id).join(',') });
    } catch (error) {
      if (isNoNetwork(toFailure(error))) {
        leave(wanted.slice(first), error);
        break;
      }
      leave(group, error);
    }
    onProgress(first + group.length);
  }
  return result;
}

/**
 * What a list still shows of what a deletion has left: a refusal may come from a back end that had
 * deleted some before, or on one of two platforms. Gives the ids of now.
 */
export function findListed(left: readonly Deletable[], listedIds: readonly string[]): Deletable[] {
  const listed = new Map(listedIds.flatMap((text) => text.split(',').map((id) => [id, text])));
  return left.flatMap(({ id: ids, title }) => {
    const id = ids.split(',').find((one) => listed.has(one));
    return id === undefined ? [] : [{ id: listed.get(id) ?? id, title }];
  });
}

import { useMemo, useState } from 'react';
import {
  type GetRealId,
  getRecordingsOf,
  getSeriesKey,
  type RecordingListItem,
} from '../list/recordingRows';

const NOTHING: ReadonlySet<string> = new Set();

/**
 * Ids of what is chosen in a list, and whether the viewer is choosing. `canStopSeries`: who deletes
 * a whole series wants no more of it. Tidying up what was recorded says nothing of the kind.
 */
export function useSelection(
  items: readonly RecordingListItem[],
  getRealId: GetRealId,
  canStopSeries: boolean,
) {
  const [isEditing, setEditing] = useState(false);
  const [chosen, setChosen] = useState(NOTHING);
  /** Series that were chosen as such, not episode by episode. */
  const [marked, setMarked] = useState(NOTHING);

  // By hand: the compiler would work them out anew for each tick, a third of its time on long lists.
  const allIds = useMemo(
    () => items.flatMap((item) => getRecordingsOf(item).map(getRealId)),
    [items, getRealId],
  );
  // A chosen recording may have gone from the list since.
  const ids = allIds.filter((id) => chosen.has(id));
  const isAllChosen = ids.length > 0 && ids.length === allIds.length;

  const clear = () => {
    setChosen(NOTHING);
    setMarked(NOTHING);
  };
  return {
    isEditing,
    chosen,
    count: ids.length,
    isAllChosen,
    startEditing: () => setEditing(true),
    stopEditing() {
      setEditing(false);
      clear();
    },
    toggleAll() {
      if (isAllChosen) clear();
      else setChosen(new Set(allIds));
    },
    choose(changed: readonly string[], isChosen: boolean, seriesKey?: string) {
      const next = new Set(chosen);
      for (const id of changed)
        if (isChosen) next.add(id);
        else next.delete(id);
      setChosen(next);
      if (!canStopSeries || seriesKey === undefined) return;
      const nextMarked = new Set(marked);
      if (isChosen) nextMarked.add(seriesKey);
      else nextMarked.delete(seriesKey);
      setMarked(nextMarked);
    },
    /** After a deletion that left some behind. */
    keep: (left: readonly string[]) => setChosen(new Set(left)),

    /** A series that lost an episode from the choice goes on recording. */
    isWholeSeries: (item: RecordingListItem) =>
      item.modelType === 'recordingSeries' &&
      marked.has(getSeriesKey(item)) &&
      item.getEpisodes().every((episode) => chosen.has(getRealId(episode))),
  };
}

export type Selection = ReturnType<typeof useSelection>;

/*
 * Folds the episodes of one series into a single series item and passes lone items through as they
 * are. Programmes and recordings share the grouping and differ in where the series id is read.
 * Groups of two or more become a series model that takes its id and locale from the first episode.
 */
import type { SearchResult } from '@/data/connector/fetchers/searchFetch';
import {
  type ProgramModel,
  ProgramSeriesModel,
  type RecordingModel,
  RecordingSeriesModel,
} from '@/models/items';

/** Groups stand where their first item stood. Items without a series stay alone. */
function groupBySeries<Item>(
  items: readonly Item[],
  getSeriesId: (item: Item) => number | undefined,
): [Item, ...Item[]][] {
  const groups: [Item, ...Item[]][] = [];
  // Holds the same arrays as `groups`, so a push through the map also grows the group in the
  // result. Series ids 9, none, 9, 8 give the groups [1st, 3rd], [2nd], [4th].
  const bySeries = new Map<number, Item[]>();
  for (const item of items) {
    const seriesId = getSeriesId(item);
    // An id of 0 counts as no series, like undefined, so such items are not thrown together.
    const known = seriesId ? bySeries.get(seriesId) : undefined;
    if (known) {
      known.push(item);
      continue;
    }
    const group: [Item] = [item];
    groups.push(group);
    if (seriesId) bySeries.set(seriesId, group);
  }
  return groups;
}

function toProgramSeries(programs: readonly [ProgramModel, ...ProgramModel[]]) {
  const [first] = programs;
  const series = new ProgramSeriesModel(
    programs.map(({ data }) => data),
    first.locale,
  );
  // It is the series that is shown, not its first episode.
  series.data = { ...first.data, episodeId: undefined, episodeTitle: undefined };
  return series;
}

/**
 * The series keeps just the id of its first recording as data; the episodes hold the rest.
 */
function toRecordingSeries(recordings: readonly [RecordingModel, ...RecordingModel[]]) {
  const [first] = recordings;
  const series = RecordingSeriesModel.fromEpisodes([...recordings], first.locale);
  series.data = { id: first.data.id };
  return series;
}

/** What was found, with the episodes of a series as one item. */
export const groupSearchToSeries = ({
  programs = [],
  recordings = [],
}: Partial<Pick<SearchResult, 'programs' | 'recordings'>>) => ({
  programs: groupBySeries(programs, ({ data }) => data.seriesId).map((group) =>
    group.length > 1 ? toProgramSeries(group) : group[0],
  ),
  recordings: groupBySeries(
    recordings,
    ({ data }) => data.schedule?.program?.programValue?.seriesId,
  ).map((group) => (group.length > 1 ? toRecordingSeries(group) : group[0])),
});

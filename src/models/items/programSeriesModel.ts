/*
 * Wraps a list of programme records as one group: every record becomes a programme model, and the
 * group's metadata is built from the same list. Id, title and metadata come from the first record,
 * so the order of the input decides what the group shows.
 */
import { GroupMetaData, GroupModel } from './groupModel';
import { modelType } from './kinds';
import { ProgramMetaData } from './programMetaData';
import { ProgramModel } from './programModel';
import type { Locale, ProgramDetail } from './types';

export class ProgramSeriesMetaData extends GroupMetaData<ProgramDetail, ProgramMetaData> {
  readonly modelType = modelType.tvSeries;

  constructor(details: readonly ProgramDetail[] = [], locale: Locale = 'sk') {
    super(details, locale, new ProgramMetaData(details[0] ?? ({} as ProgramDetail)));
  }
}

/** The showings of one series. */
export class ProgramSeriesModel extends GroupModel<ProgramModel, ProgramSeriesMetaData> {
  readonly modelType = modelType.tvSeries;
  readonly metadata: ProgramSeriesMetaData;
  /** Attached by the search screens. */
  data?: Partial<ProgramDetail>;

  constructor(details: readonly ProgramDetail[] = [], locale: Locale = 'sk') {
    super(
      details.map((detail) => new ProgramModel(detail, locale)),
      locale,
    );
    this.metadata = new ProgramSeriesMetaData(details, locale);
  }

  getId(): number | undefined {
    return this.episodes[0]?.getId();
  }
  /**
   * Reads `name` directly, so no title format applies. An empty group gives an empty title, while
   * its id is undefined.
   */
  getTitle(): string {
    return this.episodes[0]?.data.name ?? '';
  }
}

import type { ContinueWatchingModel } from './continueWatchingModel';
import type { ProgramModel, RecordedProgramModel } from './programModel';
import type { ProgramSeriesModel } from './programSeriesModel';
import type { RecordingModel } from './recordingModel';
import type { RecordingSeriesModel } from './recordingSeriesModel';
import type { EpisodeModel, SeasonModel, SeriesModel } from './seriesModel';
import type { VODModel } from './vodModel';

export * from './continueWatchingItem';
export * from './continueWatchingModel';
export * from './groupRecordingsByPlatform';
export * from './kinds';
export * from './programDetail';
export { ProgramMetaData } from './programMetaData';
export * from './programModel';
export * from './programSeriesModel';
export * from './recordingModel';
export * from './recordingSeriesModel';
export * from './seriesMetaData';
export * from './seriesModel';
export * from './toProgramModels';
export * from './types';
export * from './vodModel';

/** Any item that a screen can get; `modelType` tells which one. */
export type ItemModel =
  | ContinueWatchingModel
  | EpisodeModel
  | ProgramModel
  | ProgramSeriesModel
  | RecordedProgramModel
  | RecordingModel
  | RecordingSeriesModel
  | SeasonModel
  | SeriesModel
  | VODModel;

export { getEpisodeSubtitle } from './getEpisodeSubtitle';
export { ERROR_TYPES_E08, ERROR_TYPES_E21 } from './streamFailure';
export { useEpgDataFilteredForNow, useEpgDataManager } from './useEpgDataManager';
export { useSeriesDataManager } from './useSeriesDataManager';
export { useSourceManager } from './useSourceManager';

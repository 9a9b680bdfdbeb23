/*
 * Turns the tables of constants into guards for their values. Spelling must match exactly:
 * 'custom_item' passes as an asset type, while the member name 'CUSTOM' does not.
 */
import {
  AGE_CLASSIFICATION_TYPE,
  ASSET_TYPE,
  BLOCKING_REASON_TYPES,
  RATING_SYSTEM,
  RECORDING_STATUS,
  ROW_TYPES,
} from '../constants/modelEnums';
import { TIMELINE_EVENT_TYPE } from '../constants/timelineEvents';
import { createEnum } from './guardKit';

export const ROW_TYPES_GUARD = createEnum(ROW_TYPES, 'RowTypes');
export const BLOCKING_REASON_GUARD = createEnum(BLOCKING_REASON_TYPES, 'BlockingReasonTypes');
export const AGE_CLASSIFICATION_TYPE_GUARD = createEnum(
  AGE_CLASSIFICATION_TYPE,
  'AgeClassificationType',
);
export const ASSET_TYPE_GUARD = createEnum(ASSET_TYPE, 'AssetType');
export const RECORDING_STATUS_GUARD = createEnum(RECORDING_STATUS, 'RecordingStatus');
/**
 * Scales are strings even where they look like numbers: '100' passes, the number 100 does not.
 */
export const RATING_SYSTEM_GUARD = createEnum(RATING_SYSTEM, 'RatingSystem');
export const TIMELINE_EVENT_TYPE_GUARD = createEnum(TIMELINE_EVENT_TYPE, 'TimelineEventType');

/*
 * Names the parts of a tile for tests; `as const` keeps the values as literal types instead of
 * plain strings.
 */
import { createTestIDGetter } from '../../../utilities/createTestIDGetter';

export const PACKSHOT_TEST_IDS = {
  CONTAINER_BUTTON: 'container_button',
  IMAGE: 'image',
  CHANNEL_OVERLAY: 'channel_overlay',
  ACTION_BUTTON: 'action_button',
  LIVE_BADGE: 'live_badge',
  PROGRESS_BAR: 'progress_bar',
  TITLE: 'title',
  METADATA: 'metadata',
} as const;

export const getPackshotTestID = createTestIDGetter('packshot');

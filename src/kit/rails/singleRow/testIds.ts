/*
 * Names the parts of a rail for tests and makes the getter for ids under "single_row".
 */
import { createTestIDGetter } from '../../utilities/createTestIDGetter';

export const SINGLE_ROW_TEST_IDS = {
  CONTAINER: 'container',
  TITLE: 'title',
  SHOW_ALL_BUTTON: 'show_all_button',
  PREV_SLIDE_BUTTON: 'prev_slide_button',
  NEXT_SLIDE_BUTTON: 'next_slide_button',
  SINGLE_ROW: 'single_row',
} as const;

export const getSingleRowTestID = createTestIDGetter('single_row');

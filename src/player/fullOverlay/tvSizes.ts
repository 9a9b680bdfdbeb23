import { TOUCHABLE_ICON_PADDING } from '../icons/TouchableIcon';

// On television sets the seek bar begins beside the play button.

export const TV_PLAYPAUSE_BUTTON_ICON_SIZE = 112;
export const TV_PLAYPAUSE_BUTTON_MARGIN_RIGHT = 48;

export const TV_BAR_LEFT =
  TV_PLAYPAUSE_BUTTON_MARGIN_RIGHT + TV_PLAYPAUSE_BUTTON_ICON_SIZE + 2 * TOUCHABLE_ICON_PADDING;
export const TV_BAR_WIDTH = 1322;

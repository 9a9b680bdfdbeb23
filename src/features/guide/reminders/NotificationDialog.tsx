/*
 * Shows a reminder as a notice with two buttons, one to watch and one to dismiss. It keeps no
 * state: the caller supplies the text, and takes it off the screen through close, which both
 * buttons call.
 */
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Notice } from '@/ui';

interface NotificationDialogProps {
  text: string;
  onWatchPress: () => void;
  close: () => void;
  /** Lies over the player. */
  isLandscape?: boolean;
}

const ICON_SIZE = 48;
const MAX_LINES = 10;
const GROUND = { backgroundColor: 'rgba(0, 0, 0, 0.95)' };
const TITLE = { fontSize: Theme.fontSizes.title };

/** Tells that a programme begins, and offers to watch it. */
export const NotificationDialog = ({
  text,
  onWatchPress,
  close,
  isLandscape = false,
}: NotificationDialogProps) => (
  <Notice
    title={t('REMIND.TITLE')}
    titleStyle={TITLE}
    message={text}
    maxLines={MAX_LINES}
    icon="alarm"
    iconSize={ICON_SIZE}
    style={GROUND}
    hasButtonRow={isLandscape || undefined}
    buttons={[
      {
        title: t('REMIND.BTN_WATCH'),
        testID: 'reminder_watch',
        // Closes as well, so the caller's onWatchPress need not do so. It runs first: should it
        // throw, the notice stays.
        onPress: () => {
          onWatchPress();
          close();
        },
      },
      {
        title: t('REMIND.BTN_CANCEL'),
        testID: 'reminder_cancel',
        isSecondary: true,
        onPress: close,
      },
    ]}
  />
);

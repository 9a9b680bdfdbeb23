import { type AlertButton, Alert as PlatformAlert } from 'react-native';
import { isWebBased } from '../runtime/buildValues';

type ShowAlert = typeof PlatformAlert.alert;

/** The browser's own dialogs know one or two answers: the way out, and the last of the other buttons. */
const browserAlert: ShowAlert = (title, message, buttons: AlertButton[] = []) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  if (buttons.length < 2) {
    window.alert(text);
    buttons[0]?.onPress?.();
    return;
  }
  const wayOut = buttons.find(({ style }) => style === 'cancel') ?? buttons[0];
  const answer = buttons.findLast((button) => button !== wayOut);
  (window.confirm(text) ? answer : wayOut)?.onPress?.();
};

/** The platform's alert service; browsers have none, so theirs stands in. */
export const Alert: { alert: ShowAlert } = isWebBased ? { alert: browserAlert } : PlatformAlert;

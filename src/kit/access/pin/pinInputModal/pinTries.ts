import { APP_CONSTANTS } from '@/base/constants';
import { createListeners } from '@/platform/listeners';

const { MAX_PIN_TRIES, PIN_BLOCKED_TIME } = APP_CONSTANTS;

const changes = createListeners<void>();
let wrongTries = 0;
let isBlocked = false;

function setBlocked(next: boolean) {
  isBlocked = next;
  changes.emit();
}

/** Counts wrong PINs for the whole application: a dialog opened anew gives no new tries. */
export const pinTries = {
  subscribe: changes.add,
  isBlocked: () => isBlocked,
  countWrong() {
    wrongTries += 1;
    if (wrongTries < MAX_PIN_TRIES) return;
    wrongTries = 0;
    setBlocked(true);
    // A timer, since the clock of the device can be changed.
    setTimeout(() => setBlocked(false), PIN_BLOCKED_TIME);
  },
  clear() {
    wrongTries = 0;
  },
};

import { APP_CONSTANTS } from '@/base/constants';
import { keyValueStore } from '@/platform/keyValueStore';
import { createListeners } from '@/platform/listeners';
import { reportFailure } from '../../../runtime/reportFailure';

const { MAX_PIN_TRIES, PIN_BLOCKED_TIME } = APP_CONSTANTS;
const STORED_TRIES = 'kit-pin-tries';

const changes = createListeners<void>();
let wrongTries = 0;
let isBlocked = false;
let isRestored = false;

/** Otherwise a page loaded anew would give new tries. */
function store(blockEnd = 0): void {
  const record = JSON.stringify([wrongTries, blockEnd]);
  keyValueStore.setMany([[STORED_TRIES, record]]).catch(reportFailure);
}

function setBlocked(next: boolean) {
  isBlocked = next;
  changes.emit();
}

function block(duration: number) {
  wrongTries = 0;
  store(Date.now() + duration);
  setBlocked(true);
  // A timer, since the clock of the device can be changed.
  setTimeout(() => setBlocked(false), duration);
}

async function restore() {
  const [record] = await keyValueStore.getMany([STORED_TRIES]);
  const [tries, blockEnd] = (record ?? '').match(/\d+/g)?.map(Number) ?? [];
  wrongTries = Math.max(wrongTries, tries ?? 0);
  // A clock that was set back must not make the block any longer.
  const rest = Math.min((blockEnd ?? 0) - Date.now(), PIN_BLOCKED_TIME);
  if (rest > 0 && !isBlocked) block(rest);
}

/** Counts wrong PINs for the whole application: a dialog opened anew gives no new tries. */
export const pinTries = {
  subscribe(listener: () => void) {
    if (!isRestored) restore().catch(reportFailure);
    isRestored = true;
    return changes.add(listener);
  },
  isBlocked: () => isBlocked,
  countWrong() {
    wrongTries += 1;
    if (wrongTries >= MAX_PIN_TRIES) block(PIN_BLOCKED_TIME);
    else store();
  },
  clear() {
    wrongTries = 0;
    store();
  },
};

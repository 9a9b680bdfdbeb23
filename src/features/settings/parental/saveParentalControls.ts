import { requireNetwork } from '@/models/failures/requireNetwork';
import type { ParentalLocking } from '@/models/records/account';
import type { AppStore } from '@/state/store';

function keepSettings(store: AppStore, settings: ParentalLocking) {
  // Content may have been unlocked or locked again while the request was on its way.
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  setParentalLockConfig({ ...parentalLockConfig, ...settings });
}

/** An age limit always locks adult content too. */
export const hasAgeLimit = (rating: string | number) => Number(rating) > -1;

let lastSave: Promise<unknown> = Promise.resolve();
/** Goes up when a save begins and when it ends. */
let saveSteps = 0;

/**
 * The middleware takes all settings at once, so each save waits for the one before and adds its
 * change to what the family has by then: of two changes neither is lost.
 */
export function saveParentalControls(
  store: AppStore,
  change: Partial<ParentalLocking>,
): Promise<void> {
  saveSteps += 1;
  const save = lastSave.then(async () => {
    await requireNetwork();
    const api = store.getState().appManager.getApi();
    // The others may have been changed on another device since the page was opened.
    const settings = { ...(await api.getParentalLocking()), ...change };
    if (hasAgeLimit(settings.rating)) settings.lockAdultContent = true;
    await api.setParentalLocking(settings);
    saveSteps += 1;
    keepSettings(store, settings);
  });
  lastSave = save.catch(() => {});
  return save;
}

let lastLoad = 0;

/** Until they are known the store holds defaults, which must not be saved over the family's own. */
export async function loadParentalControls(store: AppStore): Promise<true> {
  const stepsBefore = saveSteps;
  lastLoad += 1;
  const load = lastLoad;
  const settings = await store.getState().appManager.getApi().getParentalLocking();
  // An answer that a save or a newer one has overtaken would bring the old settings back, for the
  // next save too.
  if (stepsBefore === saveSteps && load === lastLoad) keepSettings(store, settings);
  return true;
}

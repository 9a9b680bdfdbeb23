import { STORAGE_KEYS } from '@/base/storage';
import { t } from '@/base/translations';
import { requireNetwork } from '@/models/failures/requireNetwork';
import type { ParentalLocking } from '@/models/records/account';
import { getUserId } from '../manager';
import type { AppStore } from './createAppStore';

// What the family allows. The middleware holds it; the device keeps what it heard last for each of its
// users, since a single failed answer must not open everything to the children.

type KnownControls = Record<string, ParentalLocking>;

type User = ReturnType<typeof getUserId>;

interface Question {
  user: User;
  /** Questions count up in the order of their asking. */
  number: number;
}

let lastNumber = 0;
let newestTaken = 0;

const getUser = (store: AppStore): User => getUserId(store.getState().userData);

function ask(store: AppStore): Question {
  lastNumber += 1;
  return { user: getUser(store), number: lastNumber };
}

/** Tells whether they count: not those of another user, nor those that newer ones have overtaken. */
function takeOver(store: AppStore, question: Question, settings: ParentalLocking): boolean {
  if (question.number < newestTaken || question.user !== getUser(store)) return false;
  newestTaken = question.number;
  // Content may have been unlocked or locked again while the request was on its way.
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  setParentalLockConfig({ ...parentalLockConfig, ...settings });
  return true;
}

function keep(store: AppStore, question: Question, settings: ParentalLocking): void {
  const { user } = question;
  if (!takeOver(store, question, settings) || user === undefined) return;
  const storage = store.getState().appManager.getStorage();
  void storage.updateItem<KnownControls>(STORAGE_KEYS.PARENTAL_CONTROLS, (known) => ({
    ...known,
    [user]: settings,
  }));
}

async function fetchSettings(store: AppStore): Promise<ParentalLocking> {
  const settings = await store.getState().appManager.getApi().getParentalLocking();
  if (!settings) throw new Error(t('ERROR.UNKNOWN'));
  return settings;
}

/** What the device knows of its present user holds until the middleware answers. */
export async function restoreParentalControls(store: AppStore): Promise<void> {
  const question = ask(store);
  const storage = store.getState().appManager.getStorage();
  const { valid, data } = await storage.getItem<KnownControls>(STORAGE_KEYS.PARENTAL_CONTROLS);
  const settings = valid && data?.[String(question.user)];
  if (settings) takeOver(store, question, settings);
}

/** Fails when they can't be had: what the store holds may be out of date then. */
export async function loadParentalControls(store: AppStore): Promise<true> {
  const question = ask(store);
  keep(store, question, await fetchSettings(store));
  return true;
}

/** An age limit always locks adult content too. */
export const hasAgeLimit = (rating: string | number) => Number(rating) > -1;

let lastSave: Promise<unknown> = Promise.resolve();

/**
 * The middleware takes all settings at once, so each save waits for the one before and adds its
 * change to what the family has by then: of two changes neither is lost.
 */
export function saveParentalControls(
  store: AppStore,
  change: Partial<ParentalLocking>,
): Promise<void> {
  const user = getUser(store);
  const save = lastSave.then(async () => {
    await requireNetwork();
    // The others may have been changed on another device since the page was opened.
    const settings = { ...(await fetchSettings(store)), ...change };
    if (hasAgeLimit(settings.rating)) settings.lockAdultContent = true;
    if (user !== getUser(store)) return;
    await store.getState().appManager.getApi().setParentalLocking(settings);
    // Numbered now: whatever was asked until here may still be answered with the settings of before.
    keep(store, { ...ask(store), user }, settings);
  });
  lastSave = save.catch(() => {});
  return save;
}

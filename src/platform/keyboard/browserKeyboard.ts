import type { KeyActions, Keyboard } from './types';

const DIALOG = '[aria-modal="true"]';
const TEXT_FIELD = 'input, textarea, select, [contenteditable]';

let layers: (() => KeyActions)[] = [];
/** The key that is held down, if it is meant for the page. */
let heldKey: string | undefined;

const nameOf = ({ key }: KeyboardEvent) => (key.length === 1 ? key.toLowerCase() : key);

const findAction = (key: string) => layers.findLast((getActions) => getActions()[key])?.()[key];

/** Whether a control or a dialog answers to the key now. Escape means nothing to controls. */
function isKeyTaken(key: string): boolean {
  const focused = document.activeElement;
  const isControl = key !== 'Escape' && focused instanceof HTMLElement && focused.tabIndex >= 0;
  return isControl || document.querySelector(DIALOG) !== null;
}

function onKeyDown(event: KeyboardEvent) {
  const key = nameOf(event);
  const isForBrowser = event.ctrlKey || event.metaKey || event.altKey;
  heldKey = !isForBrowser && !isKeyTaken(key) && findAction(key) ? key : undefined;
  // Space and arrows would scroll what lies below.
  if (heldKey) event.preventDefault();
}

function onKeyUp(event: KeyboardEvent) {
  const key = nameOf(event);
  if (key !== heldKey) return;
  heldKey = undefined;
  if (!isKeyTaken(key)) findAction(key)?.();
}

/** A clicked button keeps the focus, and with it the keys. One that was reached by keyboard stays. */
function onClick(event: MouseEvent) {
  const focused = document.activeElement;
  const isByMouse = event.detail > 0;
  if (!isByMouse || !(focused instanceof HTMLElement)) return;
  if (!focused.matches(TEXT_FIELD) && !focused.closest(DIALOG)) focused.blur();
}

/** What opened the page still has the focus, somewhere below it. */
function releaseFocus() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

// The click on a control goes no further than to that control, so it is taken on its way there.
const listen = () => {
  document.addEventListener('keydown', onKeyDown);
  document.addEventListener('keyup', onKeyUp);
  document.addEventListener('click', onClick, true);
};
const stopListening = () => {
  document.removeEventListener('keydown', onKeyDown);
  document.removeEventListener('keyup', onKeyUp);
  document.removeEventListener('click', onClick, true);
};

export const browserKeyboard: Keyboard = {
  add(getActions) {
    if (layers.length === 0) {
      releaseFocus();
      listen();
    }
    layers = [...layers, getActions];
    return () => {
      layers = layers.filter((other) => other !== getActions);
      if (layers.length === 0) stopListening();
    };
  },
};

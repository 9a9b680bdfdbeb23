import { createFakeBackKey } from '../backKey/fake';
import type { BackKey } from '../backKey/types';
import { findNextPlace } from './findNextPlace';
import type { Arrow } from './types';

/** What a browser that plays a television brings of its own; in all else it stays a browser. */
export interface Television {
  /** The key of the remote control. */
  backKey: BackKey;
}

const ARROWS: Readonly<Record<string, Arrow | undefined>> = {
  ArrowLeft: 'left',
  ArrowRight: 'right',
  ArrowUp: 'up',
  ArrowDown: 'down',
};
const FOCUSABLE = 'button, a[href], input, textarea, [tabindex="0"]';
const MODAL = '[aria-modal="true"]';
/** Seen from the sofa. */
const FOCUS_LOOK = `
  :focus { outline: 4px solid white !important; outline-offset: 2px; }
  button { scroll-margin: 0 96px; }
`;
/** Of elements that had the focus; older ones lie on pages that are long gone. */
const MOST_VISITED = 50;

/** `&tv` in the address plays a television, with the arrow keys, Enter and Escape as its remote control. */
export function playTelevision(): Television | null {
  if (typeof document === 'undefined') return null;
  if (!new URLSearchParams(location.search).has('tv')) return null;
  const backKey = createFakeBackKey();
  const look = document.createElement('style');
  look.textContent = FOCUS_LOOK;
  document.head.append(look);
  document.addEventListener('keydown', (event) => {
    const { activeElement } = document;
    // Browsers turn a switch with the space bar only.
    if (event.key === 'Enter' && activeElement?.matches('[type="checkbox"]')) {
      (activeElement as HTMLElement).click();
      return;
    }
    const arrow = ARROWS[event.key];
    if (!arrow || event.defaultPrevented || needsArrow(activeElement, arrow)) return;
    event.preventDefault();
    moveFocus(arrow);
  });
  // An open dialog takes the key on the document and lets it go no further. Keys of the page itself
  // are kept from the browser as they go down.
  let isTaken = false;
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') isTaken = event.defaultPrevented;
  });
  window.addEventListener('keyup', (event) => {
    if (event.key === 'Escape' && !isTaken) backKey.press();
    isTaken = false;
  });
  return { backKey };
}

/** Fields use the arrows that lead along them. */
const needsArrow = (element: Element | null, arrow: Arrow): boolean =>
  element instanceof HTMLInputElement &&
  element.type !== 'checkbox' &&
  (arrow === 'left' || arrow === 'right');

let visited: HTMLElement[] = [];

/** A page that comes back goes on where its viewer left it. */
const findStart = (elements: readonly HTMLElement[]) =>
  visited.findLast((element) => elements.includes(element)) ?? elements[0];

function moveFocus(arrow: Arrow): void {
  const area = [...document.querySelectorAll(MODAL)].at(-1) ?? document;
  const elements = [...area.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(canTakeFocus);
  const current = document.activeElement;
  const goesOn = current instanceof HTMLElement && elements.includes(current);
  const next = goesOn
    ? findNextPlace(
        current.getBoundingClientRect(),
        elements.filter((element) => element !== current).map(toPlace),
        arrow,
      )?.element
    : findStart(elements);
  if (!next) return;
  visited = [...visited.slice(-MOST_VISITED), next];
  next.focus({ preventScroll: true });
  next.scrollIntoView({ block: 'center', inline: 'nearest' });
}

const toPlace = (element: HTMLElement) => ({ element, box: element.getBoundingClientRect() });

const canTakeFocus = (element: HTMLElement): boolean =>
  element.tabIndex >= 0 &&
  !element.matches(':disabled, [aria-disabled="true"]') &&
  element.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
  !isCovered(element);

/** By a panel that lies over its list. What isn't in the window is reached by scrolling. */
function isCovered(element: HTMLElement): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  const onTop = document.elementFromPoint(left + width / 2, top + height / 2);
  return onTop !== null && !element.contains(onTop) && !onTop.contains(element);
}

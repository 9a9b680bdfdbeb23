import { getPlayedInsets } from './playedInsets';
import type { StandIns } from './standIns';
import type { Face } from './types';

/** The part of the screen that the keyboard leaves free. */
const ABOVE_KEYBOARD = 0.6;
const TEXT_FIELD =
  'textarea, input:not([type=checkbox], [type=radio], [type=range], [type=button], [readonly])';

const BAR = 'rgba(128, 128, 128, 0.25)';
// The camera hides what lies below, but takes no press.
const BESIDE_CAMERA = 'rgba(128, 128, 128, 0.12)';

function createCover(isDeaf = false) {
  const cover = document.createElement('div');
  cover.ariaHidden = 'true';
  cover.style.cssText = `position:fixed;z-index:2147482000;${isDeaf ? 'pointer-events:none' : ''}`;
  document.documentElement.append(cover);
  return (left: number, top: number, width: number, height: number, color: string) => {
    Object.assign(cover.style, {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width}px`,
      height: `${height}px`,
      background: color,
      display: width > 0 && height > 0 ? 'block' : 'none',
    });
    return cover;
  };
}

/**
 * Lays the system's bars and keyboard over the app, where those of a real device are. They take the
 * presses there, so what can't be pressed on a phone can't be pressed here.
 */
export function coverScreen(face: Face, { screenKeyboard, systemBars }: StandIns) {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const placeStatusBar = createCover();
  // The line at the foot of an iPhone lets presses through.
  const placeButtons = createCover(face.os === 'ios');
  const placeLeft = createCover(true);
  const placeRight = createCover(true);
  const placeKeyboard = createCover();

  function place() {
    const { width, height } = viewport as VisualViewport;
    const bars = systemBars.getLatest();
    const { top, bottom, left, right } = getPlayedInsets({ ...face, ...bars }, { width, height });
    placeStatusBar(0, 0, width, bars.isStatusBarHidden ? 0 : top, BAR);
    placeButtons(0, height - bottom, width, bottom, BAR);
    placeLeft(0, 0, left, height, BESIDE_CAMERA);
    placeRight(width - right, 0, right, height, BESIDE_CAMERA);
    const keyboard = Math.min(screenKeyboard.getTop(), height);
    placeKeyboard(0, keyboard, width, height - keyboard, '#34363c').id = 'screen_keyboard';
  }
  place();
  viewport.addEventListener('resize', place);
  systemBars.subscribe(place);
  screenKeyboard.subscribe(place);
  followFocus(viewport, screenKeyboard);
}

/** The keyboard is open while a text field has the focus. */
function followFocus(viewport: VisualViewport, { open, close }: StandIns['screenKeyboard']) {
  let isPressed = false;

  function follow() {
    // A page that moves under the finger would lose the press that closes the keyboard.
    if (isPressed) return;
    if (document.activeElement?.matches(TEXT_FIELD)) {
      open(Math.round(viewport.height * ABOVE_KEYBOARD));
    } else close();
  }
  // The focus is nowhere while it goes from one field to the next.
  const followLater = () => setTimeout(follow);

  document.addEventListener('focusin', follow);
  document.addEventListener('focusout', followLater);
  viewport.addEventListener('resize', followLater);
  const press = (event: Event) => {
    isPressed = event.type.endsWith('down');
    if (!isPressed) followLater();
  };
  // After a finger's own events browsers play those of a mouse, and only these move the focus.
  for (const type of ['pointerdown', 'pointerup', 'pointercancel', 'mousedown', 'mouseup']) {
    window.addEventListener(type, press, true);
  }
  // A press on the keyboard leaves the focus where it is.
  document.getElementById('screen_keyboard')?.addEventListener('mousedown', (event) => {
    event.preventDefault();
  });
}

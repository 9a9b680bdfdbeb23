import { coverScreen } from './coverScreen';
import { frameDevice } from './frame';
import { readFace } from './readFace';
import { createStandIns, type StandIns } from './standIns';
import type { Face } from './types';

const DARKEST = 0.75;
const STORED_PANEL = 'panel';

declare global {
  interface Window {
    /** The played device, for journeys and for the console. */
    __platform?: StandIns;
  }
}

/** Makes this browser tab behave as the device that its address asks for, if it asks for one. */
export function playDevice(): { face: Face; standIns: StandIns } | null {
  if (typeof document === 'undefined') return null;
  const face = readFace(location.search, sessionStorage);
  if (!face) return null;

  const notificationKey = `${face.device}:notifications`;
  const standIns = createStandIns(face, {
    load: () => localStorage.getItem(notificationKey),
    save: (state) => localStorage.setItem(notificationKey, state),
  });
  window.__platform = standIns;
  frameDevice(face.device, standIns.orientation);
  followBrowser(standIns);
  coverScreen(face, standIns);
  showBrightness(standIns);
  cutOffRequests(standIns);
  openPanel(standIns);
  return { face, standIns };
}

function followBrowser({ appState, backKey, network }: StandIns) {
  document.addEventListener('visibilitychange', () =>
    appState.set(document.hidden ? 'background' : 'active'),
  );
  // An open dialog takes the key on the document and lets it go no further.
  window.addEventListener('keyup', (event) => {
    if (event.key === 'Escape') backKey.press();
  });
  window.addEventListener('offline', () => network.setConnection('none'));
  window.addEventListener('online', () => network.setConnection('wifi'));
  if (!navigator.onLine) network.setConnection('none');
}

function showBrightness({ brightness }: StandIns) {
  const shade = document.createElement('div');
  shade.style.cssText =
    'position:fixed;inset:0;background:#000;opacity:0;pointer-events:none;z-index:2147483000';
  document.documentElement.append(shade);
  brightness.subscribe((level) => {
    shade.style.opacity = String((1 - level) * DARKEST);
  });
}

/** Without a network requests fail, whatever the browser could reach. */
function cutOffRequests({ network }: StandIns) {
  window.fetch = new Proxy(window.fetch, {
    apply: (send, _, request) =>
      network.getLatest().isConnected
        ? Reflect.apply(send, window, request)
        : Promise.reject(new TypeError('Network request failed')),
  });
}

function openPanel(standIns: StandIns) {
  const asked = new URLSearchParams(location.search).get('panel');
  if (asked) sessionStorage.setItem(STORED_PANEL, asked);
  if (sessionStorage.getItem(STORED_PANEL) === 'off') return;
  import('../panel').then(
    ({ mountPanel }) => mountPanel(standIns),
    (error) => console.warn('The device panel could not be loaded', error),
  );
}

import type { FullScreen } from './types';

/** Older Safaris know these by their own names. */
interface OldDocument {
  webkitFullscreenElement?: Element | null;
  webkitExitFullscreen?: () => void;
}
interface OldElement {
  webkitRequestFullscreen?: () => void;
}

const EVENTS = ['fullscreenchange', 'webkitfullscreenchange'];
const old = () => document as OldDocument;

/** A browser refuses what no press asked for; the app then stays as it is. */
const ignore = () => {};

/** The whole page, since dialogs lie beside the player and not within it. */
export const fullScreen: FullScreen = {
  isActive: () => Boolean(document.fullscreenElement ?? old().webkitFullscreenElement),
  enter() {
    const page: HTMLElement & OldElement = document.documentElement;
    if (page.requestFullscreen) page.requestFullscreen().catch(ignore);
    else page.webkitRequestFullscreen?.();
  },
  leave() {
    if (document.exitFullscreen) document.exitFullscreen().catch(ignore);
    else old().webkitExitFullscreen?.();
  },
  subscribe(listener) {
    for (const name of EVENTS) document.addEventListener(name, listener);
    return () => {
      for (const name of EVENTS) document.removeEventListener(name, listener);
    };
  },
};

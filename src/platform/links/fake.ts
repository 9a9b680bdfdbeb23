import { createListeners } from '../listeners';
import { isAllowedToAsk, isAllowedToOpen, isWebLink, schemeOf } from './allowedSchemes';
import type { Links } from './types';

const SYSTEM_APPS = ['mailto', 'tel', 'market', 'itms-apps'];

/** Remembers what was opened. Apps are "installed" by the scheme of their links. */
export function createFakeLinks() {
  const changes = createListeners<void>();
  const opened: string[] = [];
  const installed = new Set(SYSTEM_APPS);
  const hasApp = (url: string) => isWebLink(url) || installed.has(schemeOf(url));

  const service: Links = {
    async open(url) {
      if (!isAllowedToOpen(url) || !hasApp(url)) return false;
      opened.push(url);
      changes.emit();
      return true;
    },
    canOpen: async (url) => isAllowedToAsk(url) && hasApp(url),
  };
  /** Puts the apps that open these schemes on the device, or takes them away. */
  function setInstalled(schemes: readonly string[], isInstalled: boolean) {
    for (const scheme of schemes) {
      if (isInstalled) installed.add(scheme);
      else installed.delete(scheme);
    }
    changes.emit();
  }
  return { ...service, opened, installed, setInstalled, subscribe: changes.add };
}

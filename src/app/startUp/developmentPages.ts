import type { ComponentType } from 'react';

/**
 * Pages for those who build the app, opened by their name in the address ("?gallery"). A build for
 * viewers sets EXPO_PUBLIC_FACES to "off" and has none.
 */
export function findDevelopmentPage(): (() => Promise<ComponentType>) | undefined {
  if (process.env.EXPO_PUBLIC_FACES === 'off' || typeof location === 'undefined') return undefined;
  const asked = new URLSearchParams(location.search);
  if (asked.has('gallery')) return async () => (await import('./gallery/GalleryPage')).default;
  if (asked.has('player')) {
    return async () => (await import('@/player/developmentPage/PlayerDevelopmentPage')).default;
  }
  if (asked.has('dialogs')) {
    return async () => (await import('@/navigation/developmentPage/DialogsPage')).default;
  }
  return undefined;
}

import type { ComponentType } from 'react';

type LoadPage = () => Promise<ComponentType>;

/**
 * Pages for those who build the app, opened by their name in the address ("?gallery"). A build for
 * viewers sets EXPO_PUBLIC_FACES to "off"; the bundler then drops them with their branch.
 */
const PAGES: Record<string, LoadPage> =
  process.env.EXPO_PUBLIC_FACES === 'off'
    ? {}
    : {
        gallery: async () => (await import('./gallery/GalleryPage')).default,
        player: async () =>
          (await import('@/player/developmentPage/PlayerDevelopmentPage')).default,
        dialogs: async () => (await import('@/navigation/developmentPage/DialogsPage')).default,
        reminders: async () => (await import('./reminders/RemindersPage')).default,
      };

export function findDevelopmentPage(): LoadPage | undefined {
  if (typeof location === 'undefined') return undefined;
  const asked = new URLSearchParams(location.search);
  return Object.entries(PAGES).find(([name]) => asked.has(name))?.[1];
}

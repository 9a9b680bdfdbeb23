import type { ComponentType } from 'react';
import { launchQuery } from '@/platform/launchQuery';

type LoadPage = () => Promise<ComponentType>;

/**
 * Pages for those who build the app, opened by their name in the address ("?gallery"; on phones
 * "tavelogo://?gallery"). A build for viewers sets EXPO_PUBLIC_FACES to "off"; the bundler then drops them with their branch.
 */
const PAGES: Record<string, LoadPage> =
  process.env.EXPO_PUBLIC_FACES === 'off'
    ? {}
    : {
        gallery: async () => (await import('./gallery/GalleryPage')).default,
        player: async () =>
          (await import('@/player/developmentPage/PlayerDevelopmentPage')).default,
        dialogs: async () => (await import('@/navigation/developmentPage/DialogsPage')).default,
        kit: async () => (await import('./kitPage/KitPage')).default,
        reminders: async () => (await import('./reminders/RemindersPage')).default,
      };

/** Not loaded before it is needed: it asks for the screen's edges once, and too early for phones. */
const inSafeArea =
  (load: LoadPage): LoadPage =>
  async () => {
    const Page = await load();
    const { SafeAreaRoot } = await import('@/platform/safeArea/SafeAreaRoot');
    return () => (
      <SafeAreaRoot>
        <Page />
      </SafeAreaRoot>
    );
  };

export async function findDevelopmentPage(): Promise<LoadPage | undefined> {
  if (Object.keys(PAGES).length === 0) return undefined;
  await launchQuery.load();
  const asked = launchQuery.get();
  const load = Object.entries(PAGES).find(([name]) => asked.has(name))?.[1];
  return load && inSafeArea(load);
}

import type { ThemeDataClient } from '@/kit/clients/ThemeData';
import type { KitTheme } from '@/kit/theme';
import { askDemo } from './askDemo';

// Not decoded: the documents lack icons that the guard asks for, and `readTheme` fills them in.
export const themeClient: ThemeDataClient = {
  fetchTheme: async () => (await askDemo('/themes/kit-magenta')) as KitTheme,
  fetchAllThemes: async () => (await askDemo('/themes')) as KitTheme[],
};

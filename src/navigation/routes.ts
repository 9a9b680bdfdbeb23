import type { ModalRoutes, SectionRoutes } from '@/models/routes';

export * from '@/models/routes';

declare global {
  namespace ReactNavigation {
    // What `useNavigation()` may open, from any page.
    interface RootParamList extends SectionRoutes, ModalRoutes {
      AppEntry: { showSplash?: boolean; onLoadCallback?: () => void } | undefined;
      home: undefined;
      'watch-tv': undefined;
    }
  }
}

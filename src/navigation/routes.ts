import type { FailureRecord } from '@/models/failures/failureRecord';
import type { ModalRoutes, SectionRoutes } from '@/models/routes';

export * from '@/models/routes';

declare global {
  namespace ReactNavigation {
    // What `useNavigation()` may open, from any page.
    interface RootParamList extends SectionRoutes, ModalRoutes {
      AppEntry:
        | { showSplash?: boolean; onLoadCallback?: () => void; failure?: FailureRecord }
        | undefined;
      home: undefined;
      'watch-tv': undefined;
    }
  }
}

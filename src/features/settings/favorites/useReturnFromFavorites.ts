import {
  type NavigationState,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { Device } from '@/base/device';
import { useIsShown } from '@/shared/pages';
import { useSettingsNavigation } from '@/state/contexts/settingsNavigation';

interface SectionsState {
  routes: { name: string; key: string; state?: Partial<NavigationState> }[];
  /** Of sections, the present one last. */
  history?: { type: string; key?: string }[];
}

/** The section that the viewer came from, if it still shows that page. */
function findSection({ routes, history = [] }: SectionsState, page: string): string | undefined {
  const visited = history.filter(({ type }) => type === 'route');
  const section = routes.find(({ key }) => key === visited.at(-2)?.key);
  return section?.state?.routes?.at(-1)?.name === page ? section?.name : undefined;
}

/** Where a viewer goes who has saved: to the page that led here, else from a package to the tabs. */
export function useReturnFromFavorites() {
  const navigation = useNavigation();
  const isPackage = useRoute().name === 'PackageFavorite';
  const settings = useSettingsNavigation();
  const isShown = useIsShown();

  return () => {
    // Who has left while it was being saved stays where he is now.
    if (!isShown() || !navigation.isFocused()) return;
    const { previousRoute, returnToPrevious } = settings;
    settings.setPreviousRoute(null);
    settings.setReturnToPrevious(false);
    if (Device.isPhone) {
      const pages = (isPackage ? 1 : 0) + (returnToPrevious ? 1 : 0);
      if (pages > 0) navigation.dispatch(StackActions.pop(pages));
      return;
    }
    const sections = navigation.getParent();
    if (!returnToPrevious || !previousRoute || !sections) return;
    const section = findSection(sections.getState() as SectionsState, previousRoute);
    if (section) sections.navigate(section as never);
  };
}

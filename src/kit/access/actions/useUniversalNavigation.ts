import { useKitNavigation } from '../../clients/kitNavigation';
import type { ScreenEntry } from '../../constants/screenTable';

interface GoToOptions {
  method?: 'push' | 'navigate';
  /** A screen nested in the one that is opened. */
  screen?: string;
}

/** One call for opening a screen of the table, whichever way. */
export function useUniversalNavigation() {
  const navigation = useKitNavigation();

  function goTo(
    definition: Pick<ScreenEntry, 'getScreen'>,
    params?: object,
    { method, screen }: GoToOptions = {},
  ): void {
    const id = definition.getScreen(params);
    const routeParams = screen ? { screen, params } : params;
    if (method !== 'push') {
      navigation.navigate(id, routeParams);
      return;
    }
    if (!navigation.push) {
      throw new Error(
        'You want to use the `push` method, but current navigator is not the StackNavigator or it does not provide method called `push`.',
      );
    }
    navigation.push(id, routeParams);
  }
  return { goTo };
}

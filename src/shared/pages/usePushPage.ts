import { useNavigation } from '@react-navigation/native';
import type { AppRoutes } from '@/models/routes';
import { pushPage } from '@/state/manager';

/** Opens a page above this one, which stays one step back, also where a page of that name is open. */
export function usePushPage() {
  const navigation = useNavigation();
  return <Name extends keyof AppRoutes>(name: Name, params: AppRoutes[Name]) => {
    // The second press of a double one still reaches the page that is being left.
    if (navigation.isFocused()) navigation.dispatch(pushPage(name, params));
  };
}

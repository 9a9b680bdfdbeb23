import { useNavigation } from '@react-navigation/native';
import type { SectionRoutes } from '@/models/routes';
import { pushPage } from '@/state/manager';

/** Opens the details of another item above this page, which stays one step back. */
export function usePushDetails() {
  const navigation = useNavigation();
  return (params: SectionRoutes['Details']) => {
    // The second press of a double one still reaches the page that is being left.
    if (navigation.isFocused()) navigation.dispatch(pushPage('Details', params));
  };
}

import { useNavigation } from '@react-navigation/native';
import type { AppRoutes } from '@/models/routes';
import { pushPage } from '@/state/manager';

/** The longest pause between the presses of a double one. */
const DOUBLE_PRESS = 400;

let lastPush = 0;

/** Opens a page above this one, which stays one step back, also where a page of that name is open. */
export function usePushPage() {
  const navigation = useNavigation();
  return <Name extends keyof AppRoutes>(name: Name, params: AppRoutes[Name]) => {
    // The second press of a double one reaches the page that is being left, or what the new one shows
    // in the same place.
    const pause = Date.now() - lastPush;
    if (!navigation.isFocused() || (pause >= 0 && pause < DOUBLE_PRESS)) return;
    lastPush = Date.now();
    navigation.dispatch(pushPage(name, params));
  };
}

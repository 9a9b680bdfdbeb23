export {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
export { AirplayButton } from '../fullOverlay/header/HeaderButtons';
export { PlayerUI } from '../fullOverlay/PlayerUI';
export { PlatformPlayerUI } from '../host/PlatformPlayerUI';
export { Icon, IconName, StyledIcon } from '../icons/Icon';
export * from './playerUIContainersIndex';

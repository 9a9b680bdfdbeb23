import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type {
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import type { AppRoutes } from '@/models/routes';

export interface ScreenProps {
  navigation: NativeStackNavigationProp<AppRoutes>;
  route: RouteProp<ParamListBase>;
}

/** A record, or a function of the screen that gives one. */
export type HeaderOptions =
  NativeStackNavigationOptions | ((screen: ScreenProps) => NativeStackNavigationOptions);

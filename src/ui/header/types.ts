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

export interface SectionHeaderOptions extends NativeStackNavigationOptions {
  /** In browsers: from edge to edge, as what the page shows; else as wide as a column of text. */
  isHeaderWide?: boolean;
}

/** A record, or a function of the screen that gives one. */
export type HeaderOptions = SectionHeaderOptions | ((screen: ScreenProps) => SectionHeaderOptions);

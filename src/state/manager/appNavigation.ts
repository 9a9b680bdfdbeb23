import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { AppRoutes } from '@/models/routes';

export type AppNavigation = NavigationProp<AppRoutes>;

/** The CMS names the sections of the menu, so here alone a name may be any text. */
export function goToSection(
  navigation: Pick<AppNavigation, 'navigate'>,
  slug: string,
  params?: object,
): void {
  (navigation as Pick<NavigationProp<ParamListBase>, 'navigate'>).navigate(slug, params);
}

type PageAction = <Name extends keyof AppRoutes>(
  name: Name,
  params: AppRoutes[Name],
) => NavigationAction;

/** `StackActions`, which itself takes any name. */
export const pushPage: PageAction = (name, params) => StackActions.push(name, params);
export const replacePage: PageAction = (name, params) => StackActions.replace(name, params);

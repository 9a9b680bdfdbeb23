export {
  IconBack,
  IconFilter,
  iconBackWithText,
  iconMenu,
  iconPlaceholder,
  iconSearch,
  popApp,
} from './headerIcons';
export {
  backHeader,
  backOrTextHeader,
  placeholderHeader,
  plainHeader,
  searchHeader,
} from './headerOptions';
export { headerIconStyles, headerTitleStyle, navigationStyles } from './headerStyles';
export { NavigationBarBackButton } from './NavigationBarBackButton';
export type { HeaderOptions, ScreenProps, SectionHeaderOptions } from './types';

export {
  IconBack,
  IconFilter,
  iconBackWithText,
  iconMenu,
  iconPlaceholder,
  iconSearch,
  popApp,
} from './headerIcons';
export { headerIconStyles, headerTitleStyle, navigationStyles } from './headerStyles';
export { NavigationBarBackButton } from './NavigationBarBackButton';

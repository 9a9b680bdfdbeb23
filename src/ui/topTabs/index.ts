export { TabBarBottom, TabBarButton } from './TabBarBottom';
export { getMaterialTopBarOptions, modifyTopBarOptions } from './topBarOptions';
export { topTabBarOptionsWeb } from './topTabStyles';

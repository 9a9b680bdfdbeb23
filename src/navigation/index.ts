export { NavigationHelperProvider } from '@/state/contexts/navigationHelper';
export { linking, navigationRef } from './address/linking';
export { startRouter } from './address/startRouter';
export { AppStack, type AppStackParams } from './appStack/AppStack';
export { getCustomOnboardingItems } from './notices/customOnboarding';
export { getBackgroundByDevice } from './notices/getBackgroundByDevice';
export { InitialErrorMessage } from './startUpPages/InitialErrorMessage';

/** The state of an overlay, with what its controls share besides. */
export { IconName } from '../icons/Icon';
export * from '../overlayState/overlayState';
export { PlayerUIContainer, PlayerUIContextProvider } from '../overlayState/PlayerUIContainer';
export { PLAYER_UI_TEST_IDS } from '../overlayState/testIds';
export * from './bingeWatchingHooksIndex';
export * from './playerUIHooksIndex';

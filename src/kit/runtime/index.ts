/*
 * Gathers what the kit offers under one import, giving some members a shorter public name on the
 * way, such as `Icon` for `IconComponent`.
 */
import { engine, factor, isWebBased, platform } from './buildValues';

export * from '../constants/platformConstants';
export * from './buildValues';
export * from './flags';
export { IconComponent as Icon, type IconComponentProps } from './IconComponent';
export * from './navigationAccessors';
export { useOpenURL } from './openUrl';
export { registerServiceWorker } from './serviceWorker';
export { StyleSheet } from './styleSheet';
export { UnvexaButton as Button, type UnvexaButtonProps } from './UnvexaButton';

/**
 * `formFactor` and `factor` carry the same value, so callers may read either.
 */
export const Api = { platform, formFactor: factor, factor, engine, isWebBased };

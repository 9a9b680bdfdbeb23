import { I18nManager } from 'react-native';

const isRTL = () => I18nManager.isRTL;

/** Whether the platform writes from right to left at the moment of the call. */
export const useIsRTL = () => isRTL;

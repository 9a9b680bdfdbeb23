/*
 * Joins a picture with two texts that t looks up at each call, not when the item is made.
 */
import type { ImageSourcePropType } from 'react-native';
import { t } from './t';

export interface OnboardingItem {
  source: ImageSourcePropType;
  getTitle(): string;
  /** Empty: no button. */
  getButtonTitle(): string;
}

export const createOnboardingItem = (
  source: ImageSourcePropType,
  titleKey = '',
  buttonKey = '',
): OnboardingItem => ({
  source,
  getTitle: () => t(titleKey),
  // An empty key does not reach t, so the result is surely empty.
  getButtonTitle: () => (buttonKey ? t(buttonKey) : ''),
});

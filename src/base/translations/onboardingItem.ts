import { t } from './t';

/** A packaged picture, or one of the CMS. */
type Picture = number | { uri: string };

export interface OnboardingItem {
  source: Picture;
  getTitle(): string;
  /** Empty: no button. */
  getButtonTitle(): string;
}

export const createOnboardingItem = (
  source: Picture,
  titleKey = '',
  buttonKey = '',
): OnboardingItem => ({
  source,
  getTitle: () => t(titleKey),
  getButtonTitle: () => (buttonKey ? t(buttonKey) : ''),
});

export { appI18n } from './appI18n';
export { createOnboardingItem, type OnboardingItem } from './onboardingItem';
export { replaceBrWithNewline } from './replaceBrWithNewline';
export { t, translateOr } from './t';

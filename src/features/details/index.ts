export { Onboarding } from './onboarding/Onboarding';

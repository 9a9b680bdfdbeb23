/*
 * Picks the first route by precedence: a password change, then onboarding, then Main.
 */
import { Device } from '@/base/device';
import type { OnboardingItem } from '@/base/translations';
import type { ModalRouteName } from '@/models/routes';
import type { UserData } from '@/state/manager';

interface Start {
  userData?: UserData | null;
  onboardingCompleted?: boolean;
  showEnforceChangePassword?: boolean;
  customOnboardingItems?: readonly OnboardingItem[];
}

/** Where the signed-in app opens. */
export function chooseFirstRoute({
  userData,
  onboardingCompleted,
  showEnforceChangePassword,
  customOnboardingItems,
}: Start): { name: ModalRouteName; params?: object } {
  // Both flags are needed; with only one, the later checks decide. Coming first, this also
  // outranks unfinished onboarding.
  if (userData?.enforceChangePassword && showEnforceChangePassword) {
    return {
      name: 'PasswordManagement',
      params: { initialRoute: 'changeUsernameQuestion', backRoute: 'Main' },
    };
  }
  // The web goes on to Main even when onboarding is not completed.
  if (!onboardingCompleted && !Device.isWeb) {
    return { name: 'Onboarding', params: { customOnboardingItems } };
  }
  return { name: 'Main' };
}

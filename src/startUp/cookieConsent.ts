import { APP_CONSTANTS } from '@/base/constants';
import { BUILD_SETTINGS } from '@/base/constants/buildSettings';
import { Device } from '@/base/device';
import { listenToConsentDialog, loadCookieConsent } from '@/models/rules/cookieConsent';
import type { UserData } from '@/state/manager';

const { consentDialogUrl: dialogUrl, productionHost } = BUILD_SETTINGS;

const hasDialog = Device.isWeb && APP_CONSTANTS.isPemvraEnv && dialogUrl !== '';
let isLoaded = false;

if (hasDialog) listenToConsentDialog({ dialogUrl, productionHost });

/** Once for each page load, as soon as it is known who watches. The dialog itself decides whether it asks. */
export function offerCookieConsent(user: UserData | undefined): void {
  if (!hasDialog || isLoaded) return;
  isLoaded = true;
  loadCookieConsent(user?.cookieUserId);
}

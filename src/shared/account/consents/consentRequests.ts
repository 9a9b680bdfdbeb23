import type { NativeConsent, NativeConsentsSaved } from '@/models/records/account';
import type { AppManager } from '@/state/manager';

/** Sends one choice for each consent, refused ones as well. */
export function saveConsents(
  appManager: AppManager,
  consents: readonly NativeConsent[],
): Promise<NativeConsentsSaved> {
  const choices = consents.map(({ name, approval }) => ({ name, value: approval }));
  return appManager.getApi().corvaneConnector.auth.postNativeConsents({ consents: choices });
}

/** Only a new token says that the consents were given. */
export async function renewToken(appManager: AppManager): Promise<void> {
  await appManager.refreshToken(await appManager.getLoggedUserObjectDataFromStorage());
}

export const approveAll = (consents: readonly NativeConsent[]): NativeConsent[] =>
  consents.map((consent) => ({ ...consent, approval: true }));

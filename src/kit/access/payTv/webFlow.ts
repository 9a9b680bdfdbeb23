/*
 * Carries out the sign-in steps through Adobe's browser script. Initialising installs the
 * callbacks and then either sets the requestor or loads the script, which reports back when ready;
 * the configuration it sends ends initialising and brings the providers. Authorization answers
 * name only their resource, so open checks are kept by resource until one arrives.
 */
import { ACCESS_ENABLER_STATUS, SERVICE_PROVIDERS } from '../../constants/primetime';
import type { AuthorizationResult } from './adobePrimetimeContext';
import { writeToDeveloperLog } from './debugLogger';
import { ACCESS_ENABLER_CDN_URL } from './localConfig';
import {
  type FlowResults,
  grant,
  type PrimetimeFlow,
  type PrimetimeSdk,
  refuse,
} from './primetimeFlow';

type Settle = (result: AuthorizationResult) => void;

/** Browsers, where Adobe's script answers all questions through the same few functions of the page. */
export function createWebFlow(
  { page, softwareStatement, redirectUrl }: PrimetimeSdk,
  { changeAuthState, setStatus, setMvpds }: FlowResults,
): PrimetimeFlow {
  const getEnabler = () => page?.getEnabler();
  const pendingChecks = new Map<string, Settle[]>();

  // Settles all checks of one resource with one answer. The entry is removed first, so a repeated
  // or unknown answer finds an empty list and does nothing.
  function settleChecks(resource: string, result: AuthorizationResult): void {
    const settles = pendingChecks.get(resource) ?? [];
    pendingChecks.delete(resource);
    for (const settle of settles) settle(result);
  }

  return {
    initialise({ requestorId }) {
      const setRequestor = () =>
        getEnabler()?.setRequestor(requestorId, [SERVICE_PROVIDERS.BASE_SP_URL_PRODUCTION]);
      // The callbacks must be in place before the script loads or the requestor is set, because
      // both are answered through them.
      page?.setCallbacks({
        entitlementLoaded: setRequestor,
        setConfig(configuration) {
          if (!configuration) return;
          // Initialising ends before the list is read, so even a configuration without usable
          // providers doesn't hold up the start.
          changeAuthState({ initialising: false, initialised: ACCESS_ENABLER_STATUS.SUCCESS });
          setMvpds(configuration);
        },
        setAuthenticationStatus: setStatus,
        createIFrame(width, height) {
          if (page.openFrame(width, height)) return;
          writeToDeveloperLog(
            "There is no onCreateIframe callback and window.open didn't return anyting.",
          );
        },
        // The data beside it tells who the viewer is and what was asked for.
        sendTrackingData: (type) => writeToDeveloperLog('TRACKING EVENT TYPE', type),
        selectedProvider() {},
        displayProviderDialog() {},
        setToken: (resource, token) => settleChecks(resource, grant(token)),
        // Takes the code and any details as they come: 'Z100' and 'Not yours' become 'Z100: Not
        // yours'.
        tokenRequestFailed: (resource, ...reason) => settleChecks(resource, refuse(...reason)),
      });
      // The script reports only once that it is there.
      if (getEnabler()) setRequestor();
      else page?.load(ACCESS_ENABLER_CDN_URL, softwareStatement);
    },
    checkForAuthentication() {
      changeAuthState({ authenticating: true });
      getEnabler()?.checkAuthentication();
    },
    getAuthentication: () => getEnabler()?.getAuthentication(redirectUrl),
    setProvider: (mvpd) => getEnabler()?.setSelectedProvider(mvpd),
    signOut: () => getEnabler()?.logout(),
    checkAuthorizationForResource: (resource) =>
      new Promise((resolve) => {
        const enabler = getEnabler();
        // Refused before it is registered, so no entry is left waiting for a script that isn't
        // there.
        if (!enabler) return resolve(refuse());
        // Asked again each time: the first question may never be answered.
        pendingChecks.set(resource, [...(pendingChecks.get(resource) ?? []), resolve]);
        enabler.checkAuthorization(resource);
      }),
  };
}

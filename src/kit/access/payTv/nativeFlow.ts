/*
 * Carries out the sign-in steps through the native module and hands its answers to the session's
 * callbacks. Each step only starts something; the session decides from the reported status what
 * comes next. On iOS the application shows the provider's page itself, so addresses go out through
 * setMvpdSignInPath and the return is reported back through onAuthenticationSuccess. Without a
 * module, initialising fails at once and checks are refused.
 */
import {
  ACCESS_ENABLER_STATUS,
  ACCESS_ENABLER_CONSTANTS as ADOBE,
  SERVICE_PROVIDERS,
} from '../../constants/primetime';
import { isPlatformIos } from '../../runtime/flags';
import { adobePrimetimeJSDevDebugLogger, DEBUG_MESSAGE } from './debugLogger';
import {
  type FlowResults,
  grant,
  type PrimetimeFlow,
  type PrimetimeSdk,
  refuse,
} from './primetimeFlow';

/** Where Adobe's kit tells a provider's page to lead back to; no app but this one must take it. */
const SDK_RETURN = ADOBE.ADOBEPASS_REDIRECT_SCHEME + ADOBE.ADOBEPASS_REDIRECT_URL;

/** Phones, tablets and television boxes. */
export function createNativeFlow(
  { module, softwareStatement, redirectUrl }: PrimetimeSdk,
  { changeAuthState, setStatus, setMvpds, setMvpdSignInPath }: FlowResults,
): PrimetimeFlow {
  /** Elsewhere Adobe's kit shows the provider's page itself. */
  const navigate = (address: string) => {
    if (!isPlatformIos) return;
    const ownReturn = `${redirectUrl}://${ADOBE.ADOBEPASS_REDIRECT_URL}`;
    // The replacement is a function because a plain string would have its `$` patterns expanded:
    // with the scheme `tv$&`, the `$&` would turn into the matched address.
    setMvpdSignInPath(address.replace(SDK_RETURN, () => ownReturn));
  };
  /** On iOS the viewer may leave the page, of which nobody tells. */
  const begin = () => {
    if (!isPlatformIos) changeAuthState({ authenticating: true });
  };
  // A value other than SUCCESS counts as ERROR. Either way initialising ends, so that nobody waits
  // on a failed start.
  const finishInitialising = (value: number) => {
    const { SUCCESS, ERROR } = ACCESS_ENABLER_STATUS;
    const initialised = value === SUCCESS ? SUCCESS : ERROR;
    if (initialised === ERROR) adobePrimetimeJSDevDebugLogger(DEBUG_MESSAGE.NOT_INITIALISED);
    changeAuthState({ initialising: false, initialised });
  };

  return {
    initialise({ requestorId }) {
      if (!module) return finishInitialising(ACCESS_ENABLER_STATUS.ERROR);
      module.initialiseSDK(softwareStatement, redirectUrl, true);
      const addresses = [SERVICE_PROVIDERS.BASE_SP_URL_PRODUCTION];
      module.setRequestor(requestorId, addresses, finishInitialising);
    },
    checkForAuthentication() {
      // Set before the module is asked: an answer that came at once sets it to false, and that
      // must stand last.
      changeAuthState({ authenticating: true });
      module?.checkAuthentication(setStatus);
    },
    getMvpds: () => module?.getAuthentication(false, setMvpds),
    setProvider(mvpd) {
      begin();
      module?.setSelectedProvider(mvpd, navigate, setStatus);
    },
    onAuthenticationSuccess() {
      if (isPlatformIos) module?.handleExternalURL(redirectUrl, setStatus);
    },
    signOut() {
      begin();
      module?.logOut(navigate, setStatus);
    },
    checkAuthorizationForResource: (resource) =>
      new Promise((resolve) => {
        // Resolves rather than rejects, so a build without the module looks to callers like an
        // ordinary refusal.
        if (!module) return resolve(refuse());
        module.checkAuthorization(
          resource,
          (_resource, code, details) => resolve(refuse(code, details)),
          (token) => resolve(grant(token)),
        );
      }),
  };
}

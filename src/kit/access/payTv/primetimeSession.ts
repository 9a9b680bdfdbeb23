/*
 * Holds the state of a viewer's sign-in and drives it forward. Actions start something in the web
 * or native flow, the flow hands answers back through the results object, and each change of the
 * authentication state looks up whether its code calls for another step. The set of answered codes
 * keeps this from going round for ever and is emptied when the viewer or the application begins
 * anew. Initialising must come first, because the later steps read its configuration.
 */
import { inTime } from '@/base/time/inTime';
import { createListeners } from '@/platform/listeners';
import {
  ACCESS_ENABLER_AUTH_CODE as CODE,
  deafultAuthState,
  ACCESS_ENABLER_STATUS as STATUS,
} from '../../constants/primetime';
import type { Asset } from '../../guards/asset';
import { isPlatformWeb } from '../../runtime/flags';
import { reportFailure } from '../../runtime/reportFailure';
import type {
  AdobePrimetimeValue,
  AuthorizationResult,
  PrimetimeConfiguration,
} from './adobePrimetimeContext';
import { createResourceId } from './createResourceId';
import { adobePrimetimeJSDevDebugLogger, DEBUG_MESSAGE } from './debugLogger';
import { isLocalConfig } from './localConfig';
import { parseMvpdsLists } from './mvpdLists';
import { createNativeFlow } from './nativeFlow';
import { type FlowResults, type PrimetimeSdk, refuse } from './primetimeFlow';
import { createWebFlow } from './webFlow';

/** The viewer waits for the answer before the film begins. */
const LONGEST_CHECK = 30_000;

type SessionState = Pick<AdobePrimetimeValue, 'authState' | 'mvpds' | 'mvpdSignInPath'>;

const KNOWN_CODES: readonly string[] = Object.values(CODE);
const NO_CONFIGURATION: PrimetimeConfiguration = { requestorId: '', tierOneMvpds: [] };

/** Keeps what is known of the viewer's sign-in with a provider, and takes its next step by itself. */
export function createPrimetimeSession(sdk: PrimetimeSdk) {
  const changes = createListeners<void>();
  let state: SessionState = {
    authState: deafultAuthState,
    mvpds: { tierOneMvpds: [], allMvpds: [] },
  };
  let configuration = NO_CONFIGURATION;
  /** Codes that were answered by a step: one that brings the same code again would do so without end. */
  const answeredCodes = new Set<string>();

  function change(next: Partial<SessionState>): void {
    // Makes a new object and only then tells the listeners, so one that calls getState sees the
    // new state and can compare by identity.
    state = { ...state, ...next };
    changes.emit();
  }

  const results: FlowResults = {
    // Merges the change and then looks for a next step, so flows need only report what happened. A
    // step may report again at once and re-enter this method.
    changeAuthState(next) {
      change({ authState: { ...state.authState, ...next } });
      takeNextStep();
    },
    setStatus(value, code) {
      const isSignedIn = value === STATUS.SUCCESS;
      logStatus(isSignedIn, code);
      results.changeAuthState({
        authenticating: false,
        authenticated: isSignedIn ? STATUS.SUCCESS : STATUS.ERROR,
        authCode: isSignedIn ? CODE.USER_AUTHENTICATED : code,
      });
    },
    setMvpds(list) {
      // An unusable list gives undefined and leaves the earlier providers in place.
      const mvpds = parseMvpdsLists(list, configuration.tierOneMvpds);
      if (mvpds) change({ mvpds });
    },
    setMvpdSignInPath: (mvpdSignInPath) => change({ mvpdSignInPath }),
  };
  const flow = (isPlatformWeb ? createWebFlow : createNativeFlow)(sdk, results);

  // Chooses the step for a code, or none. A missing provider list is fetched on a general error,
  // but not one that is already there. Browsers have no getMvpds, so that case ends there without
  // a step.
  function findNextStep(code: string): (() => void) | undefined {
    const { authenticating } = state.authState;
    const hasTierOne = configuration.tierOneMvpds.length > 0;
    switch (code) {
      case CODE.AUTHENTICATION_UNINITIALIZED:
        return authenticating ? undefined : flow.checkForAuthentication;
      case CODE.USER_NOT_AUTHENTICATED:
        return (
          flow.getAuthentication ?? (authenticating || !hasTierOne ? undefined : flow.getMvpds)
        );
      case CODE.GENERIC_AUTHENTICATION_ERROR:
        return hasTierOne && state.mvpds.tierOneMvpds.length === 0 ? flow.getMvpds : undefined;
      default:
        return undefined;
    }
  }

  function takeNextStep(): void {
    const { initialising, initialised, authenticated, authCode } = state.authState;
    // Nothing is due while initialising, after a failed start or once signed in.
    if (initialising || !initialised || authenticated) return;
    // Codes not in the list are treated, and remembered, as one general error: after an unknown
    // 'X1' has led to a step, an unknown 'X2' leads to none.
    const code = KNOWN_CODES.includes(authCode) ? authCode : CODE.GENERIC_AUTHENTICATION_ERROR;
    const step = answeredCodes.has(code) ? undefined : findNextStep(code);
    if (!step) return;
    // Remembered before the step runs, because a step such as checkForAuthentication changes the
    // state at once and so calls this function again.
    answeredCodes.add(code);
    step();
  }

  const actions = {
    setMvpdSignInPath: results.setMvpdSignInPath,
    initialiseAdobePrimetimeSDK(next: PrimetimeConfiguration) {
      // Stored before anything is asked, since the answers are read against it: the main providers
      // filter the list, and the requestor goes into each resource.
      configuration = next;
      answeredCodes.clear();
      // A step that was never answered must not hold up the new beginning.
      results.changeAuthState({ initialising: true, authenticating: false });
      if (isLocalConfig(sdk) && next.requestorId && next.tierOneMvpds.length > 0) {
        flow.initialise(next);
      } else adobePrimetimeJSDevDebugLogger(DEBUG_MESSAGE.INCOMPLETE);
    },
    selectProvider(mvpd: Parameters<typeof flow.setProvider>[0]) {
      answeredCodes.clear();
      flow.setProvider(mvpd);
    },
    onSuccessfulAuthentication() {
      // Set before the flow is asked, so that an answer given at once, which sets it to false, has
      // the last word.
      results.changeAuthState({ authenticating: true });
      flow.onAuthenticationSuccess?.();
      results.setMvpdSignInPath(undefined);
    },
    signOut() {
      answeredCodes.clear();
      flow.signOut();
    },
    async checkAuthorization(asset: Asset): Promise<AuthorizationResult> {
      // Only the first indicator counts. Without both system and label there is no rating to send,
      // so the check is refused without asking.
      const { system, label } = asset.ageClassification?.indicators?.[0] ?? {};
      if (!system || !label) return refuse();
      const title = asset.title ?? asset.label ?? '';
      const { requestorId } = configuration;
      const resource = createResourceId(
        { id: asset.id, title, rating: { system, label } },
        requestorId,
      );
      try {
        const answer = flow.checkAuthorizationForResource(resource);
        // When the time runs out there is no answer, and that counts as a refusal; one that comes
        // later is ignored.
        return (await inTime(answer, LONGEST_CHECK)) ?? refuse();
      } catch (error) {
        reportFailure(error);
        return refuse();
      }
    },
  };
  return { actions, subscribe: changes.add, getState: () => state };
}

/**
 * An ordinary "not authenticated" is left out of the log, as it is the expected answer for a
 * viewer who hasn't signed in.
 */
function logStatus(isSignedIn: boolean, code: string): void {
  const { SIGNED_IN, SIGNED_OUT, FAILED } = DEBUG_MESSAGE;
  if (isSignedIn) adobePrimetimeJSDevDebugLogger(SIGNED_IN);
  else if (code === CODE.LOGOUT_SUCCESS) adobePrimetimeJSDevDebugLogger(SIGNED_OUT);
  else if (code !== CODE.USER_NOT_AUTHENTICATED) adobePrimetimeJSDevDebugLogger(FAILED);
}

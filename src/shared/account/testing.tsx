/*
 * Gives tests of the account pages a manager whose requests succeed, a way to draw a page with it
 * in a store, and an error for a refused request. A test makes the manager, changes the answers it
 * cares about and passes it to `renderWithStore`.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ConnectorError } from '@/models/failures/connectorError';
import type { AppManager, UserData } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';

/** Requests of the account pages, each answered with success until a test says otherwise. */
export function createFakeManager() {
  // Makes a new mock at each call, so every request has its own answer and its own record of
  // calls.
  const answer = () => jest.fn(async (..._sent: unknown[]): Promise<unknown> => ({}));
  // This same object is also inside `api`: an answer changed through one is changed for both.
  const auth = {
    resetNewPassword: answer(),
    getNativeConsents: answer(),
    postNativeConsents: answer(),
  };
  const api = {
    setProfile: answer(),
    resetPassword: answer(),
    checkPasswordResetHash: answer(),
    requestPinReset: answer(),
    checkPinResetCode: answer(),
    corvaneConnector: { auth },
  };
  return {
    api,
    auth,
    getApi: () => api,
    login: answer(),
    logout: answer(),
    wipeCache: answer(),
    refreshToken: answer(),
    getLoggedUserObjectDataFromStorage: answer(),
  };
}

type FakeManager = ReturnType<typeof createFakeManager>;

export function renderWithStore(element: ReactElement, manager: FakeManager) {
  const userData = { login: 'viewer', nickname: 'old', clientId: 1 } as unknown as UserData;
  const store = createAppStore({ appManager: manager as unknown as AppManager, userData });
  render(<StoreContext value={store}>{element}</StoreContext>);
  return store;
}

/**
 * Status 200 with an error code: the request got through, and the refusal is in the answer.
 */
export const refusal = (localizedMessage: string, errorCode = 'REFUSED') =>
  new ConnectorError({ status: 200, errorCode, localizedMessage });

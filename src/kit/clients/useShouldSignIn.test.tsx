/*
 * Checks the sign-in rule against a table of features and users. One render holds the hook under
 * test beside the settings and the store that it reads, so both can be changed before the question
 * is asked.
 */
import { act, renderHook } from '@testing-library/react-native';
import {
  AppSettingsDataProvider,
  type ServiceConfig,
  useAppSettingsData,
} from '../settings/AppSettingsData';
import { ApplicationStoreProvider, useStore } from './store/mobileStore';
import { useShouldSignIn } from './useShouldSignIn';

// A missing `signIn` counts as enabled, but `{ signIn: {} }` does not, as a present one needs
// `enabled: true`.
test.each([
  [{}, null, true],
  [{}, { id: 7 }, false],
  [{ guestMode: { allowWatchContent: true } }, null, false],
  [{ guestMode: { allowWatchContent: false }, signIn: { enabled: true } }, null, true],
  [{ signIn: { enabled: false } }, null, false],
  [{ signIn: {} }, null, false],
])('with the features %j and the user %j: %s', (features, user, answer) => {
  const { result } = renderHook(
    () => ({ ask: useShouldSignIn(), store: useStore(), settings: useAppSettingsData() }),
    {
      wrapper: ({ children }) => (
        <AppSettingsDataProvider>
          <ApplicationStoreProvider>{children}</ApplicationStoreProvider>
        </AppSettingsDataProvider>
      ),
    },
  );
  const data = { features } as ServiceConfig;
  act(() => {
    result.current.settings.setServiceConfigData({ data, isLoading: false });
    result.current.store.setUserData(user);
  });
  expect(result.current.ask()).toBe(answer);
});

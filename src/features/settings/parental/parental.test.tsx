import '@/platform/testing';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { APP_CONSTANTS } from '@/base/constants';
import type { ParentalLocking } from '@/models/records/account';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { fakes } from '@/platform/testing';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import type { AppManager } from '@/state/manager';
import { appManager } from '@/state/manager';
import { createAppStore, loadParentalControls, StoreContext } from '@/state/store';
import { ParentalPage } from './ParentalPage';

const { Navigator, Screen } = createNativeStackNavigator();

const FAMILY: ParentalLocking = {
  enabled: true,
  rating: '-1',
  lockUnratedContent: true,
  hideAdultChannels: false,
  lockAdultContent: false,
};

async function open() {
  let held: ParentalLocking = FAMILY;
  /** As another device would. */
  const hold = (settings: ParentalLocking) => {
    held = settings;
  };
  const api = {
    validatePin: jest.fn(async () => true),
    getParentalLocking: jest.fn(async () => held),
    setParentalLocking: jest.fn(async (settings: ParentalLocking): Promise<unknown> => {
      hold(settings);
      return {};
    }),
  };
  const tolvaConfig = {
    rating: '18',
    allRatings: ['-1', '12'].map((rating) => ({ rating, name: `Limit ${rating}` })),
  } as TolvaConfig;
  const store = createAppStore({
    tolvaConfig,
    parentalLockConfig: { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS },
    appManager: { getApi: () => api, getStorage: appManager.getStorage } as unknown as AppManager,
  });
  const setError = jest.fn();
  const enterPin = async () => {
    for (const index of [0, 1, 2, 3]) {
      fireEvent.changeText(screen.getByTestId(`pin_input_${index}`), '1');
    }
    await act(async () => {});
  };
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  const show = async () => {
    render(
      <StoreContext value={store}>
        <AppErrorHandlerContext value={{ setError }}>
          <NavigationContainer ref={navigation}>
            <Navigator>
              <Screen name="SettingsParental" component={ParentalPage} />
              <Screen name="Other">{() => null}</Screen>
            </Navigator>
          </NavigationContainer>
        </AppErrorHandlerContext>
      </StoreContext>,
    );
    await act(async () => {});
    await enterPin();
  };
  return { hold, api, store, setError, show, enterPin, navigation };
}

const flip = (testID: string, isOn: boolean) =>
  fireEvent(screen.getByTestId(testID), 'valueChange', isOn);
const settle = () => act(async () => new Promise(setImmediate));

test('without the settings of the family there is nothing to switch', async () => {
  const { api, store, show } = await open();
  api.getParentalLocking.mockRejectedValueOnce(new Error('No answer'));
  await show();
  expect(screen.queryByTestId('enable_parental_checkbox')).toBeNull();
  fireEvent.press(screen.getByTestId('retry_button'));
  await settle();
  expect(screen.getByTestId('enable_parental_checkbox')).toBeTruthy();
  expect(store.getState().parentalLockConfig).toEqual({ ...FAMILY, unlocked: false });
});

test('whoever comes back finds what another device has saved, and nothing to switch before', async () => {
  const { hold, api, show, enterPin, navigation } = await open();
  await show();
  await act(async () => navigation.navigate('Other'));
  let answer = (_settings: ParentalLocking) => {};
  api.getParentalLocking.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  await act(async () => navigation.goBack());
  await enterPin();
  expect(screen.queryByTestId('enable_parental_checkbox')).toBeNull();
  const changed = { ...FAMILY, hideAdultChannels: true };
  await act(async () => answer(changed));
  hold({ ...changed, rating: '12' });
  flip('hide_unknown_rating_checkbox', false);
  await settle();
  // The limit came from another device while the page was open.
  expect(api.setParentalLocking).toHaveBeenCalledWith({
    ...changed,
    rating: '12',
    lockAdultContent: true,
    lockUnratedContent: false,
  });
});

test('of two quick changes none is lost, and an unlocking in between holds', async () => {
  const { hold, api, store, show } = await open();
  await show();
  const answers: (() => void)[] = [];
  api.setParentalLocking.mockImplementation(
    (settings) =>
      new Promise<void>((done) => {
        answers.push(() => done(hold(settings)));
      }),
  );
  flip('hide_adult_content_checkbox', true);
  fireEvent.press(screen.getByText('Limit 12'));
  await settle();
  const { parentalLockConfig, setParentalLockConfig } = store.getState();
  act(() => setParentalLockConfig({ ...parentalLockConfig, unlocked: true }));
  answers[0]?.();
  await settle();
  answers[1]?.();
  await settle();
  const saved = { ...FAMILY, hideAdultChannels: true };
  expect(api.setParentalLocking.mock.calls).toEqual([
    [saved],
    // A limit locks adult content as well.
    [{ ...saved, rating: '12', lockAdultContent: true }],
  ]);
  expect(store.getState().parentalLockConfig).toMatchObject({ rating: '12', unlocked: true });
});

test('an answer from before a change does not bring the old settings back', async () => {
  const { api, store, show } = await open();
  await show();
  let answer = (_settings: ParentalLocking) => {};
  api.getParentalLocking.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const late = loadParentalControls(store);
  flip('hide_adult_content_checkbox', true);
  await settle();
  answer(FAMILY);
  await act(() => late);
  expect(store.getState().parentalLockConfig.hideAdultChannels).toBe(true);
});

test('without a network a change is refused at once', async () => {
  const { api, setError, show } = await open();
  await show();
  fakes.network.setConnection('none');
  flip('hide_adult_content_checkbox', true);
  await settle();
  fakes.network.setConnection('wifi');
  expect(setError).toHaveBeenCalledTimes(1);
  expect(api.setParentalLocking).not.toHaveBeenCalled();
  expect(screen.getByTestId('hide_adult_content_checkbox').props.value).toBe(false);
});

test('a change that was not saved is taken back and told', async () => {
  const { api, store, setError, show } = await open();
  await show();
  const error = new Error('Refused');
  api.setParentalLocking.mockRejectedValueOnce(error);
  flip('enable_parental_checkbox', false);
  await settle();
  expect(setError).toHaveBeenCalledWith({ error, screenId: 'parentalSettings' });
  expect(screen.getByTestId('enable_parental_checkbox').props.value).toBe(true);
  expect(store.getState().parentalLockConfig.enabled).toBe(true);
});

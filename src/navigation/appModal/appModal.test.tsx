import '@/platform/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Text } from 'react-native';
import { fakes } from '@/platform/testing';
import { appManager, NavigationService } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { type ConfirmationModalContextValue, useConfirmationModal } from '@/ui';
import { AppModal } from './AppModal';

const Stack = createNativeStackNavigator();
let modal: ConfirmationModalContextValue;
let drawings = 0;

function Reader() {
  modal = useConfirmationModal();
  drawings += 1;
  return <Text>page</Text>;
}

const Page = () => (
  <AppModal>
    <Reader />
  </AppModal>
);

function open() {
  drawings = 0;
  const store = createAppStore();
  render(
    <StoreContext value={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreContext>,
  );
  return store;
}

/** Beyond the second press of a double one. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Field({ onShown }: { onShown: () => void }) {
  const tell = useEffectEvent(onShown);
  useEffect(() => void tell(), []);
  return null;
}

test('a keyboard gives way to a dialog, before a field of the dialog asks for it', () => {
  open();
  const steps: string[] = [];
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {
    steps.push('dismissed');
  });
  act(() => modal.setModalContent(<Field onShown={() => steps.push('field')} />));
  act(() => modal.setModalContent(null));
  expect(steps).toEqual(['dismissed', 'field']);
  dismiss.mockRestore();
});

test('the press that opens a dialog answers it not, also when it is a double one', async () => {
  open();
  const onPress = jest.fn();
  const press = () => fireEvent.press(screen.getByText('Delete'));
  act(() => modal.setModalContent(<Text onPress={onPress}>Delete</Text>));
  press();
  expect(onPress).not.toHaveBeenCalled();
  await settle();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a dialog that opens and closes redraws no page', async () => {
  open();
  const before = drawings;
  const onRead = jest.fn();
  for (let count = 0; count < 3; count += 1) {
    await act(() => modal.setErrorModal({ localizedMessage: 'It failed' }, onRead));
    expect(screen.getByText('It failed')).toBeTruthy();
    await settle();
    fireEvent.press(screen.getByTestId('confirm_button'));
    expect(screen.queryByText('It failed')).toBeNull();
  }
  expect(onRead).toHaveBeenCalledTimes(3);
  expect(drawings).toBe(before);
});

test('the back key waits while a dialog is open', () => {
  open();
  const goBack = jest.fn();
  fakes.backKey.setDefault(goBack);
  act(() => modal.setModalContent(<Text>dialog</Text>));
  act(() => fakes.backKey.press());
  expect(goBack).not.toHaveBeenCalled();
  expect(screen.getByText('dialog')).toBeTruthy();
  act(() => modal.setModalContent(null));
  act(() => fakes.backKey.press());
  expect(goBack).toHaveBeenCalledTimes(1);
});

function Broken(): null {
  throw new Error('A record without a list');
}

test('a dialog that crashes goes, and the next one comes', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  open();
  const before = drawings;
  act(() => modal.setModalContent(<Broken />));
  expect(drawings).toBe(before);
  act(() => modal.setModalContent(<Text>dialog</Text>));
  screen.getByText('dialog');
});

test('nothing to tell and a lost session show no dialog', async () => {
  open();
  const onRead = jest.fn();
  for (const error of [null, {}, { errorCode: 'Forbidden' }]) {
    await act(() => modal.setErrorModal(error, onRead));
  }
  act(() => modal.setProtectedContent(null));
  expect(screen.queryByRole('header')).toBeNull();
  expect(onRead).not.toHaveBeenCalled();
});

describe('parental PIN', () => {
  const item = { title: 'Late film' };
  const type = async (pin: string) => {
    await settle();
    for (const digit of pin) {
      const boxes = screen.getAllByTestId(/pin/i);
      const box = boxes.find(({ props }) => !props.value) ?? boxes[0];
      await act(async () => void fireEvent.changeText(box as never, digit));
    }
  };

  test('unlocks the present settings and opens the item', async () => {
    const store = open();
    const navigate = jest.fn();
    NavigationService.setAppNavigationInstance({ navigate, addListener: jest.fn() } as never);
    jest.spyOn(appManager.api, 'validatePin').mockResolvedValue(true);
    act(() => modal.setProtectedContent(item));
    const { parentalLockConfig, setParentalLockConfig } = store.getState();
    act(() => setParentalLockConfig({ ...parentalLockConfig, rating: '12' }));
    await type('1234');
    expect(store.getState().parentalLockConfig).toMatchObject({ rating: '12', unlocked: true });
    expect(navigate).toHaveBeenCalledWith('Details', { item });
    expect(screen.queryByRole('header')).toBeNull();
  });

  test('goes with the page below it, unless it opens another page itself', async () => {
    open();
    let leavePage = () => {};
    const addListener = (_: 'blur', listener: () => void) => {
      leavePage = listener;
    };
    NavigationService.setAppNavigationInstance({
      navigate: () => leavePage(),
      addListener,
    } as never);
    jest.spyOn(appManager.api, 'validatePin').mockResolvedValue(true);
    const onClose = jest.fn();
    act(() => modal.setProtectedContent(item, null, false, onClose));
    act(() => leavePage());
    expect(onClose.mock.calls).toEqual([[]]);
    await type('1234');
    expect(onClose.mock.calls).toEqual([[], [true]]);
  });

  test.each([
    ['stay away while the player is open', {}, true],
    ['come back where it closed as well', null, false],
  ])('over the player: the bars of the system %s', async (_, playerData, isHidden) => {
    const store = open();
    const close = () => {
      modal.setModalContent(null);
      store.setState({ playerData: playerData as never });
    };
    act(() => modal.setProtectedContent(item, null, true, close));
    fakes.systemBars.show();
    await settle();
    fireEvent.press(screen.getByTestId('close_button'));
    expect(fakes.systemBars.getLatest().isStatusBarHidden).toBe(isHidden);
  });

  test('is not sent without a network', async () => {
    open();
    const validate = jest.spyOn(appManager.api, 'validatePin').mockResolvedValue(true);
    validate.mockClear();
    fakes.network.setConnection('none');
    const onClose = jest.fn();
    act(() => modal.setProtectedContent(item, null, false, onClose));
    await type('1234');
    expect(validate).not.toHaveBeenCalled();
    expect(onClose).not.toHaveBeenCalled();
    expect(screen.getByText('COMMON.NETWORK_DISCONNECTED_MSG')).toBeTruthy();
  });
});

/*
 * Checks that two removals confirmed in quick succession leave the count that holds after both. A
 * fake API keeps the registered devices in one array and holds back each list reply until the test
 * releases it, so both removals are over before any reload is answered. The hook runs inside the
 * contexts it reads, and each removal goes through the dialog that the hook opens.
 */
import '@/platform/testing';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import type { DeviceEntry } from '@/models/records/session';
import type { AppManager } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext, type ConfirmationModalProps } from '@/ui';
import { useDevices } from './useDevices';

const TABLET: DeviceEntry = { id: 1, name: 'Tablet', category: 'MOBILE_TABLET' };
const BOX: DeviceEntry = { id: 2, name: 'Box', category: 'STB' };

test('after two quick removals the free places are those after the second', async () => {
  const registered = [BOX, TABLET];
  const answers: (() => void)[] = [];
  const api = {
    listDevices: () => {
      // The reply is fixed when the list is asked for, not when it is released. Asked for between
      // the removals, it still holds the tablet and a count of 1 - 1 = 0; asked for after both,
      // the count is 1 - 0 = 1.
      const devices = registered.filter(({ category }) => category !== 'STB');
      const answer = {
        thisDevice: { registered: true, name: 'Phone' },
        smallScreenDevices: devices,
        stbAndBigScreenDevices: registered.filter(({ category }) => category === 'STB'),
        remainingSmallScreenDevicesCount: 1 - devices.length,
      };
      return new Promise((resolve) => answers.push(() => resolve(answer)));
    },
    deleteDevice: async (id: number) => {
      registered.splice(
        registered.findIndex((device) => device.id === id),
        1,
      );
    },
  };
  const appManager = { getApi: () => api } as unknown as AppManager;
  const store = createAppStore({ appManager });
  const setModalContent = jest.fn();
  const { result } = await renderHook(useDevices, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={{} as never}>
        <StoreContext value={store}>
          <ConfirmationModalContext value={{ setModalContent } as never}>
            {children}
          </ConfirmationModalContext>
        </StoreContext>
      </NavigationContext>
    ),
  });
  const settle = () => act(async () => new Promise(setImmediate));
  const answerAll = async () => {
    // Releasing one reply can start the next reload in the hook's chain, so the queue is looked at
    // again after each pause.
    while (answers.length > 0) {
      answers.shift()?.();
      await settle();
    }
  };
  await settle();
  await answerAll();
  for (const device of [BOX, TABLET]) {
    act(() => result.current.askToDelete(device));
    // Read before confirming, as deleteDevice begins by clearing the modal. The dialog sits inside
    // another element, hence the step through its children.
    const [content] = setModalContent.mock.lastCall as [
      ReactElement<{ children: ReactElement<ConfirmationModalProps> }>,
    ];
    act(() => content.props.children.props.onConfirm?.());
    await settle();
  }
  await answerAll();
  expect(result.current.devices).toMatchObject({ others: [], remainingCount: 1 });
});

/*
 * Renders the phone's settings list with a given viewer and consents switch, and checks which
 * texts appear and where a press leads. The expectations are translation keys, so they hold only
 * while the test setup shows keys in place of translated texts.
 */
import '@/platform/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import type { UserData } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { SettingsPage } from './SettingsPage';

/**
 * Jest moves the mock below above the imports, and lets its factory refer to outer variables only
 * if their names begin with mock.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

/**
 * Returns the headings and labels in the order they are drawn, picked by their leading capital.
 */
function open(userData?: UserData, nativeConsentsEnabled = false) {
  const tolvaConfig = { nativeConsentsEnabled } as TolvaConfig;
  render(
    <StoreContext value={createAppStore({ userData, tolvaConfig })}>
      <SettingsPage />
    </StoreContext>,
  );
  return screen.getAllByText(/^[A-Z]/).map(({ props }) => props.children);
}

const CONSENTS = 'SETTINGS.CONSENTS_MENU_ITEM_MOBILES';

// The list also proves that the heading of the empty account section is gone.
test('without a login only what concerns the device is offered', () => {
  expect(open()).toEqual([
    'SETTINGS.CONTENT_SETTINGS',
    'SETTINGS.LANGUAGE',
    'SETTINGS.APP_INFO',
    'COMMON.CLEAR_CACHE',
  ]);
});

test('consents are offered where the operator has some', () => {
  // The same viewer both times, so only the switch can make the difference.
  expect(open({ login: 'viewer' })).not.toContain(CONSENTS);
  expect(open({ login: 'viewer' }, true)).toContain(CONSENTS);
});

test('an option opens its page with its parameters', () => {
  open({ login: 'viewer' });
  fireEvent.press(screen.getByText('COMMON.CHANGE_USERNAME'));
  expect(mockNavigate).toHaveBeenCalledWith('PasswordManagement', {
    initialRoute: 'changeUsername',
  });
});

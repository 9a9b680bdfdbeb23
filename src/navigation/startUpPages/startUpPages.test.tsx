import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { getStoreLink } from './getStoreLink';
import { InitialErrorMessage } from './InitialErrorMessage';

test('a failed start can be tried again, before there are any texts', () => {
  const onRetry = jest.fn();
  render(<InitialErrorMessage errorMessage={{ errorCode: 'F00' }} onRetryPress={onRetry} />);
  expect(screen.getByText('Error')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  expect(onRetry).toHaveBeenCalledTimes(1);
});

test.each(['417', 417])('error %p leaves only the update', (errorCode) => {
  const goBack = jest.fn();
  fakes.backKey.setDefault(goBack);
  render(<InitialErrorMessage errorMessage={{ errorCode }} onRetryPress={() => {}} />);
  expect(screen.queryByTestId('retry_button')).toBeNull();
  expect(screen.getByTestId('update_button')).toBeTruthy();
  act(() => fakes.backKey.press());
  expect(goBack).not.toHaveBeenCalled();
});

test('store links open the app of the store', () => {
  const links = {
    googleplayUrl: 'https://store.example.com/store/apps/details?id=tv',
    appstoreUrl: 'https://apps.example.com/app/id1',
  };
  expect(getStoreLink(links, true)).toBe('market://details?id=tv');
  expect(getStoreLink(links, false)).toBe('itms-apps://apps.example.com/app/id1');
});

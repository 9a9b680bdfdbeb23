import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakes } from '@/platform/testing';
import { latePages, loadLatePages } from './latePages';

const Title = ({ title }: { title: string }) => <Text>{title}</Text>;
const Other = () => null;

test('a press waits for its own part, is told why it fails, and may try again', async () => {
  const fetch = jest.fn(async () => ({ Title, Other }));
  const fetchOther = jest.fn(async () => ({ Other }));
  const Late = latePages(fetch)('Title');
  latePages(fetchOther);
  fakes.network.setConnection('none');
  fetch.mockRejectedValueOnce(new Error('Loading module /a-1f.js failed.'));
  render(<Late title="Guide" />);
  expect(await screen.findByText('COMMON.NETWORK_DISCONNECTED_MSG')).toBeTruthy();

  fakes.network.setConnection('wifi');
  await act(async () => fireEvent.press(screen.getByTestId('retry_button')));
  expect(screen.getByText('Guide')).toBeTruthy();
  expect(fetchOther).not.toHaveBeenCalled();
});

test('what was loaded in the background is there with the first frame', async () => {
  const lost = jest.fn(async () => Promise.reject<{ Other: typeof Other }>(new Error('lost')));
  latePages(lost);
  const fetch = jest.fn(async () => ({ Title }));
  const Late = latePages(fetch)('Title');
  await loadLatePages();
  render(<Late title="Settings" />);
  expect(screen.getByText('Settings')).toBeTruthy();
  expect(fetch).toHaveBeenCalledTimes(1);
});

import { act, renderHook } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { useRequest } from './useRequest';

const start = async () => (await renderHook(() => useRequest())).result;

test('without a network nothing is sent, and the viewer is told at once', async () => {
  fakes.network.setConnection('none');
  const form = await start();
  const request = jest.fn(async () => {});
  await act(() => form.current.send(request));
  expect(request).not.toHaveBeenCalled();
  expect(form.current).toMatchObject({
    message: 'COMMON.NETWORK_DISCONNECTED_MSG',
    isBusy: false,
  });
  fakes.network.setConnection('wifi');
  await act(() => form.current.send(request));
  expect(request).toHaveBeenCalledTimes(1);
});

test('a page that is left stays busy after its success, not after a failure', async () => {
  const form = await start();
  const request = jest.fn(async () => {}).mockRejectedValueOnce(new Error('No'));
  const onFailure = jest.fn();
  const send = () => act(() => form.current.send(request, { leavesPage: true, onFailure }));
  await send();
  expect(onFailure).toHaveBeenCalledWith(new Error('No'));
  expect(form.current).toMatchObject({ message: '', isBusy: false });
  await send();
  expect(form.current.isBusy).toBe(true);
  await send();
  expect(request).toHaveBeenCalledTimes(2);
});

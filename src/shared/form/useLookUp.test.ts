import { focusManager, onlineManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '@/state/queryClient';
import { useLookUp } from './useLookUp';

/** Questions about numbers, answered or refused by the test. */
function setUp(first = 1) {
  const asked: { id: number; answer: (text?: string) => void; refuse: () => void }[] = [];
  const ask = (id: number) =>
    new Promise<string | undefined>((resolve, reject) => {
      asked.push({ id, answer: resolve, refuse: () => reject(new Error(`No ${id}`)) });
    });
  const hook = renderHook(({ id }: { id: number }) => useLookUp([id], () => ask(id), id > 0), {
    initialProps: { id: first },
  });
  return { ...hook, asked };
}

test('only the answer about the present subject counts', async () => {
  const { result, rerender, asked } = setUp();
  rerender({ id: 2 });
  asked[1]?.answer('two');
  await waitFor(() => expect(result.current.answer).toBe('two'));
  await act(async () => asked[0]?.answer('one'));
  expect(result.current).toMatchObject({ answer: 'two', isBusy: false });

  rerender({ id: 3 });
  expect(result.current).toMatchObject({ answer: undefined, isBusy: true });
  rerender({ id: 0 });
  expect(result.current).toMatchObject({ answer: undefined, isBusy: false });
  expect(asked.map(({ id }) => id)).toEqual([1, 2, 3]);
});

test('a refusal is told after one try, and asking again may find that there is nothing', async () => {
  const { result, asked } = setUp();
  asked[0]?.refuse();
  await waitFor(() => expect(result.current.error).toEqual(new Error('No 1')));
  act(() => result.current.askAgain());
  await waitFor(() => expect(asked).toHaveLength(2));
  asked[1]?.answer(undefined);
  await waitFor(() =>
    expect(result.current).toMatchObject({ answer: undefined, error: null, isBusy: false }),
  );
});

test('it is asked without a network too, and no answer outlives its page or is asked for anew', async () => {
  // As the app's provider does.
  queryClient.mount();
  onlineManager.setOnline(false);
  const first = setUp();
  first.asked[0]?.answer('one');
  await waitFor(() => expect(first.result.current.answer).toBe('one'));
  await act(async () => onlineManager.setOnline(true));
  await act(async () => focusManager.setFocused(false));
  await act(async () => focusManager.setFocused(true));
  expect(first.asked).toHaveLength(1);
  first.unmount();

  const second = setUp();
  expect(second.result.current.answer).toBeUndefined();
  expect(second.asked).toHaveLength(1);
  queryClient.unmount();
});

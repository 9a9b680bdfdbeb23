/*
 * Checks what the data contexts give with and without a provider around them.
 */
import { renderHook } from '@testing-library/react-native';
import type { ContentDataClient } from './clientTypes';
import { ContentDataProvider, useContentData, useUserData } from './dataClients';

test('without a provider there is no user, and every other look-up fails and says why', async () => {
  const { result } = renderHook(() => ({ user: useUserData(), content: useContentData() }));
  await expect(result.current.user.fetchUser()).resolves.toBeNull();
  // Wrapped in a function because reading the member throws by itself, without a call.
  expect(() => result.current.user.validatePin).toThrow("Acessing 'validatePin'");
  expect(() => result.current.content.fetchAsset).toThrow("Accessing 'fetchAsset'");
});

test('the nearest client counts', () => {
  // Empty will do: the test compares identity and looks no member up.
  const client = {} as ContentDataClient;
  const { result } = renderHook(useContentData, {
    wrapper: ({ children }) => (
      <ContentDataProvider client={client}>{children}</ContentDataProvider>
    ),
  });
  expect(result.current).toBe(client);
});

/*
 * Runs the provider, the query and the feature hooks together against a client whose answer each
 * test can change. Runtime features are set first, since the fetch merges them in; then a drawn
 * hook fetches, stores and reads them. The tests cover merging, failed fetches and the lack of a
 * provider.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getMergedRuntimeConfig } from '../runtime/runtimeConfig';
import {
  type AppSettingsDataClient,
  AppSettingsDataProvider,
  useAppSettingsData,
} from './AppSettingsData';
import { useAppConfigQuery } from './useAppConfigQuery';
import { useFeature, useSettings } from './useFeature';

const RUNTIME = {
  pinProtection: { enabled: true, scope: { adultControl: 30 } },
  deepLinking: { FQDN: ['one.test', 'two.test'] },
  binge_watching: { enabled: true },
};
/**
 * Each feature is a case of its own: a record that is merged deeply, a list that replaces the
 * other whole, a null that hides the application's value, one that only the CMS has, and an empty
 * record.
 */
const SENT = {
  application: { name: 'Kit' },
  features: {
    pinProtection: { scope: { ageControl: 10 } },
    deepLinking: { FQDN: ['three.test'] },
    binge_watching: null,
    signIn: { enabled: false },
    casting_options: {},
  },
};

/** With methods of a class, which no copy would have. */
class Client {
  /**
   * Reading a private field throws on an object that the class has not made, so this shows whether
   * the overridden client still calls methods on the original.
   */
  #isWifiOnly = true;
  fetches = 0;
  answer: () => unknown = () => SENT;
  async fetchServiceConfig() {
    this.fetches += 1;
    return this.answer();
  }
  async shouldStreamOverWifiOnly() {
    return this.#isWifiOnly;
  }
}

function createHost() {
  // Without retries a failed fetch is reported at once, and an endless `gcTime` keeps the answer
  // in the cache after unmounting.
  const queries = new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity } },
  });
  const client = new Client();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queries}>
      <AppSettingsDataProvider client={client as unknown as AppSettingsDataClient}>
        {children}
      </AppSettingsDataProvider>
    </QueryClientProvider>
  );
  const use = () => ({
    query: useAppConfigQuery(),
    other: useAppConfigQuery(),
    data: useAppSettingsData(),
    pin: useFeature('pinProtection'),
    links: useFeature('deepLinking'),
    binge: useFeature('binge_watching', { enabled: false }),
    signIn: useFeature('signIn'),
    casting: useFeature('casting_options', { chromecast: 'none' }),
    guests: useFeature('guestMode'),
    inherited: useFeature('constructor' as 'pip'),
  });
  // Each `draw` makes a new provider with empty state but the same query cache, which the second
  // drawing of a test relies on.
  return { client, draw: () => renderHook(use, { wrapper }) };
}

test('features of the CMS lie over those of the application', async () => {
  getMergedRuntimeConfig({ features: RUNTIME }, {});
  const { client, draw } = createHost();
  const { result, unmount } = draw();
  // Nothing has been fetched yet, so the fallback stands. Once the CMS has sent `{}`, that counts
  // as set and replaces it.
  expect(result.current.casting).toEqual({ chromecast: 'none' });
  await waitFor(() => expect(result.current.pin).toBeDefined());
  // `binge` is off through its fallback, as the null sent by the CMS counts as not set.
  // `constructor` is inherited by each record, and so it is not found.
  expect(result.current).toMatchObject({
    pin: { enabled: true, scope: { adultControl: 30, ageControl: 10 } },
    links: { FQDN: ['three.test'] },
    binge: { enabled: false },
    signIn: { enabled: false },
    guests: undefined,
    inherited: undefined,
  });
  expect(result.current.casting).toEqual({});
  expect(result.current.query.appSettings?.application).toEqual({ name: 'Kit' });
  await expect(result.current.data.client.shouldStreamOverWifiOnly()).resolves.toBe(true);

  // Drawn anew while the answer is still fresh.
  unmount();
  expect(draw().result.current.signIn).toEqual({ enabled: false });
  // Both queries of the hook share one key and thus one fetch, and the second drawing takes the
  // answer from the cache.
  expect(client.fetches).toBe(1);
});

test('what cannot be fetched leaves the settings as they were', async () => {
  getMergedRuntimeConfig({ features: RUNTIME }, {});
  const { client, draw } = createHost();
  const { result } = draw();
  await waitFor(() => expect(result.current.signIn).toBeDefined());
  client.answer = () => {
    throw new Error('offline');
  };
  const failed = await act(() => result.current.query.refetch());
  expect(failed.error?.message).toBe('offline');
  // A failed refetch leaves the query's earlier data in place, and nothing overwrites what the
  // provider holds.
  expect(result.current.signIn).toEqual({ enabled: false });

  // Now the client answers again, but the merge finds no features of the application and fails the
  // query.
  getMergedRuntimeConfig({}, {});
  client.answer = () => SENT;
  const unconfigured = await act(() => result.current.query.refetch());
  expect(unconfigured.error?.message).toMatch(/^Missing features in runtime config/);
});

test('without a provider there are fallbacks only', () => {
  const { result } = renderHook(() => ({
    data: useAppSettingsData(),
    casting: useFeature('casting_options', { chromecast: 'none' }),
  }));
  expect(result.current.casting).toEqual({ chromecast: 'none' });
  // The dummy client throws at once instead of returning a rejected promise, hence the plain
  // `toThrow`.
  expect(() => result.current.data.client.fetchServiceConfig()).toThrow(
    "Accessing 'fetchServiceConfig'",
  );
  expect(() => result.current.data.setServiceConfigData({ data: null, isLoading: false })).toThrow(
    'there is no provider available!',
  );
  // React reports an error thrown while drawing to the console, which would clutter the output of
  // a passing test.
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => renderHook(() => useSettings('features'))).toThrow(
    "Settings 'features' is missing.",
  );
  report.mockRestore();
});

/*
 * Checks what the theme reader answers when requests are refused or no client is given. Cases
 * differ in the inputs of the provider under which `readClient` renders the hook.
 */
import { renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ThemeDataProvider, useThemeData } from './ThemeData';

const readClient = (inputs: ComponentProps<typeof ThemeDataProvider>) =>
  renderHook(useThemeData, {
    wrapper: ({ children }) => <ThemeDataProvider {...inputs}>{children}</ThemeDataProvider>,
  }).result.current;

const refuse = () => Promise.reject(new Error('refused'));

test('a default theme stands in for one that cannot be had, but for no list', async () => {
  const client = { fetchTheme: refuse, fetchAllThemes: refuse };
  await expect(readClient({ client }).fetchTheme()).rejects.toThrow('refused');

  const defaultTheme = { id: 'default' };
  const withDefault = readClient({ client, defaultTheme });
  await expect(withDefault.fetchTheme()).resolves.toBe(defaultTheme);
  await expect(withDefault.fetchAllThemes()).rejects.toThrow('refused');

  const withoutClient = readClient({ defaultTheme });
  await expect(withoutClient.fetchTheme()).resolves.toBe(defaultTheme);
  // Without a client this call throws at once instead of returning a rejected promise, so it is
  // wrapped in a function for `toThrow` to catch.
  expect(() => withoutClient.fetchAllThemes()).toThrow("Accessing 'fetchAllThemes'");
});

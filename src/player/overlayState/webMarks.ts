import type { StyleProp, ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

/** Attributes by which operators' pages and browser tests find an element; phones have none. */
export const dataTest = (test: string): object => (isWebBased ? { dataSet: { test } } : {});

/** Class names as a style, the only way in which the platform takes them. */
export function classNames(...names: (string | undefined)[]): StyleProp<ViewStyle> {
  const given = names.filter((name): name is string => Boolean(name));
  if (!isWebBased || given.length === 0) return undefined;
  return { $$css: true, ...Object.fromEntries(given.map((name) => [name, name])) } as ViewStyle;
}

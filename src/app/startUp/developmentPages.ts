import type { ComponentType } from 'react';

/**
 * Pages for those who build the app, opened by their name in the address ("?gallery"). A build for
 * viewers sets EXPO_PUBLIC_FACES to "off" and has none.
 */
export function findDevelopmentPage(): (() => Promise<ComponentType>) | undefined {
  if (process.env.EXPO_PUBLIC_FACES === 'off' || typeof location === 'undefined') return undefined;
  return undefined;
}

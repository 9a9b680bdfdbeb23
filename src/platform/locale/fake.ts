import type { LocaleService } from './types';

export function createFakeLocale() {
  const fake: LocaleService & { preferred: string } = {
    preferred: 'en-US',
    getPreferred: () => fake.preferred,
    announce: () => {},
  };
  return fake;
}

import type { Analytics } from './types';

export function createFakeAnalytics() {
  const fake: Analytics & { userId?: string; userLanguage?: string } = {
    connect: () => {},
    setUserId(id) {
      fake.userId = id;
    },
    setUserLanguage(language) {
      fake.userLanguage = language;
    },
  };
  return fake;
}

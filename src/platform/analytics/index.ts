import type { Analytics, AnalyticsProvider } from './types';

function createAnalytics(): Analytics {
  const providers: AnalyticsProvider[] = [];
  let userId: string | undefined;
  let userLanguage: string | undefined;
  return {
    connect(provider) {
      providers.push(provider);
      if (userId !== undefined) provider.setUserId(userId);
      if (userLanguage !== undefined) provider.setUserLanguage(userLanguage);
    },
    setUserId(id) {
      userId = id;
      for (const provider of providers) provider.setUserId(id);
    },
    setUserLanguage(language) {
      userLanguage = language;
      for (const provider of providers) provider.setUserLanguage(language);
    },
  };
}

export const analytics: Analytics = createAnalytics();

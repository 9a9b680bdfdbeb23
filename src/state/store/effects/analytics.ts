import { getDeviceId } from '@/base/device';
import { CookieTypes, cookieAllowed } from '@/models/rules/cookieConsent';
import { analytics } from '@/platform/analytics';
import type { AppStore } from '../createAppStore';
import { watch } from '../watch';

/** Tells analytics who watches and in which language, as far as the viewer allows it. */
export function informAnalytics(store: AppStore) {
  const isAllowed = () => cookieAllowed(CookieTypes.googleAnalytics);
  const ends = [
    watch(
      store,
      ({ userData }) => userData && (userData.login ?? ''),
      (login) => {
        if (isAllowed()) analytics.setUserId(login ?? getDeviceId());
        return undefined;
      },
    ),
    watch(
      store,
      ({ language }) => language,
      (language) => {
        if (language && isAllowed()) analytics.setUserLanguage(language);
        return undefined;
      },
    ),
  ];
  return () => {
    for (const end of ends) end();
  };
}

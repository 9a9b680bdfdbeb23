/*
 * A notice with two buttons: one opens the operator's subscription page in the browser, the other
 * leaves. The address comes from the configuration in the store or, if that isn't there yet, from
 * the app manager.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '@/base/translations';
import { links } from '@/platform/links';
import { isWebLink } from '@/platform/links/allowedSchemes';
import { NoticeScene } from '@/shared/notice/NoticeScene';
import { leavePage } from '@/shared/pages';
import { logEvent, useStoreApi } from '@/state/store';

/** Leads visitors without an account to the operator's offer. */
export function QuickOnboardingInfoScene() {
  const navigation = useNavigation();
  const store = useStoreApi();

  async function openOffer() {
    // Before the wait: browsers open a tab only right after the press.
    const shown = store.getState().tolvaConfig;
    // Logged for each press, even if no page can be opened afterwards.
    logEvent({ type: 'general', subtype: 'noaccount' });
    // With a configuration in the store nothing is awaited, so the link opens within the press
    // itself.
    const config = shown ?? (await store.getState().appManager.getTolvaConfigData());
    const url = config?.subscriptionPortalUrl;
    // A missing address or one that isn't a web link ends the press without opening anything.
    if (url && isWebLink(url)) await links.open(url);
  }
  return (
    <NoticeScene
      title={t('ONBOARDING.TRIAL_TITLE_MOBILES')}
      message={[t('ONBOARDING.TRIAL_TEXT_MOBILES'), t('ONBOARDING.BROWSER_INFO_TXT_MOBILES')]}
      hasButtonRow
      buttons={[
        { title: t('COMMON.SHOW_ME_THE_OFFER'), onPress: () => void openOffer() },
        {
          title: t('COMMON.CANCEL'),
          onPress: () => leavePage(navigation),
          isSecondary: true,
        },
      ]}
    />
  );
}

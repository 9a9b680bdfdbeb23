import { t } from '@/base/translations';
import { links } from '@/platform/links';
import type { PartnerApp } from '@/platform/links/allowedSchemes';
import { NoticeScene } from '@/shared/notice/NoticeScene';
import { getStoreUrl } from '../opening/partnerStores';

interface RedirectSceneProps {
  close: () => void;
  thirdPartyApp: PartnerApp;
  /** The film's page at the partner. */
  deeplinkUrl: string;
}

/** The partner's app is missing: leads to its store page or to the film on the web. */
export function RedirectScene({ close, thirdPartyApp, deeplinkUrl }: RedirectSceneProps) {
  const storeUrl = getStoreUrl(thirdPartyApp);
  return (
    <NoticeScene
      logo="voyo_logo"
      title={t('PARTNER.VOYO.NO_APP_TITLE_MOBILES')}
      message={t('PARTNER.VOYO.APP_STORE_TEXT_MOBILES')}
      close={close}
      buttons={[
        {
          title: t('PARTNER.VOYO.WATCH_ON_WEB_BTN'),
          onPress: () => void links.open(deeplinkUrl),
        },
        storeUrl
          ? {
              title: t('PARTNER.VOYO.APP_STORE_OPEN_STORE_BTN'),
              onPress: () => void links.open(storeUrl),
              isSecondary: true,
            }
          : false,
      ]}
    />
  );
}

import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import type { SmallscreenDeeplink } from '@/models/records/onDemand';
import { links } from '@/platform/links';
import { PARTNER_APP_SCHEMES, type PartnerApp } from '@/platform/links/allowedSchemes';
import { ConfirmationModal, type ConfirmationModalContextValue } from '@/ui';
import { RedirectScene } from '../voyo/RedirectScene';

export type AppModal = Pick<ConfirmationModalContextValue, 'setModalContent' | 'setErrorModal'>;

/** Opens the film's page at the partner. */
export async function openPartnerPage(item: ItemModel, url: string, modal: AppModal) {
  if (await links.open(url)) return;
  if (!Device.isWeb) {
    await modal.setErrorModal({ localizedMessage: t('ERROR.UNKNOWN') });
    return;
  }
  // Browsers open a tab only right after a press, and the answer took longer than that.
  const close = () => modal.setModalContent(null);
  modal.setModalContent(
    <ConfirmationModal
      header={item.getTitle()}
      confirmLabel={t('PARTNER.VOYO.WATCH_ON_WEB_BTN')}
      cancelLabel={t('COMMON.BTN_CANCEL')}
      onConfirm={() => {
        void links.open(url);
        close();
      }}
      onCancel={close}
    />,
  );
}

const isPartnerApp = (id: string | undefined): id is PartnerApp =>
  PARTNER_APP_SCHEMES.some((scheme) => scheme === id);

/** Opens a VOYO film in the partner's app where there can be one, else on the web. */
export async function openVoyoFilm(
  item: ItemModel,
  { deeplinkUrl, thirdPartyAppId }: SmallscreenDeeplink,
  modal: AppModal,
) {
  if (Device.isWeb || !isPartnerApp(thirdPartyAppId)) {
    await openPartnerPage(item, deeplinkUrl, modal);
    return;
  }
  // The app's own links differ from those of its pages by the scheme alone.
  if (await links.open(deeplinkUrl.replace('https', thirdPartyAppId))) return;
  modal.setModalContent(
    <RedirectScene
      close={() => modal.setModalContent(null)}
      thirdPartyApp={thirdPartyAppId}
      deeplinkUrl={deeplinkUrl}
    />,
  );
}

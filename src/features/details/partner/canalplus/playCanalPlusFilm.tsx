/*
 * Leads from a press on a film to the partner's page. A signed-in viewer's press asks for a deep
 * link; with one, openFilm opens the page or shows the wizard for getting the app. If the request
 * fails for want of consents, askForConsents shows the pop-up, and accepting starts the whole path
 * again. Once the link, the wizard or the definition has been fetched, isHere is checked, so a
 * viewer who has moved on isn't interrupted.
 */
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import type { SmallscreenDeeplink } from '@/models/records/onDemand';
import { links } from '@/platform/links';
import { Wizard } from '@/ui';
import { askToSignIn } from '../askToSignIn';
import { openPartnerPage } from '../opening/openPartnerPage';
import { getFilmId } from '../partnerItem';
import type { PartnerPress } from '../usePartnerPress';
import { isConsentMissing } from '../voyo/playVoyoFilm';
import { CanalplusConsentDialog } from './CanalplusConsentDialog';
import { CanalplusConsentPopup } from './CanalplusConsentPopup';

/** A Canal+ film opens at the partner, once its consents are given. */
export async function playCanalPlusFilm(
  press: PartnerPress,
  item: ItemModel,
  isRepeated = false,
): Promise<void> {
  if (!press.store.userData) {
    askToSignIn(press, item);
    return;
  }
  const { vod } = press.store.appManager.getApi().corvaneConnector;
  let link: SmallscreenDeeplink;
  try {
    link = await vod.getSmallscreenDeeplink('CANALPLUS', getFilmId(item));
  } catch (error) {
    // Only missing consents are dealt with here; other failures go on to the caller.
    if (!isConsentMissing(error)) throw error;
    await askForConsents(press, item, isRepeated);
    return;
  }
  if (press.isHere()) await openFilm(press, item, link);
}

async function openFilm(
  { store, modal, isHere }: PartnerPress,
  item: ItemModel,
  { deeplinkUrl, thirdPartyAppId }: SmallscreenDeeplink,
) {
  const appLink = store.tolvaConfig?.thirdPartyAppIds?.canalplus;
  // Native devices need the partner's app only if the link names one and the configuration has an
  // address to look for it. If either is missing, the page is opened without a check.
  const needsApp = !Device.isWeb && Boolean(thirdPartyAppId) && Boolean(appLink);
  if (!needsApp || (await links.canOpen(appLink ?? ''))) {
    await openPartnerPage(item, deeplinkUrl, modal);
    return;
  }
  const { wizard } = store.appManager.getApi().corvaneConnector;
  const data = await wizard.fetchWizard('canalplus');
  if (!isHere()) return;
  modal.setModalContent(<Wizard data={data} close={() => modal.setModalContent(null)} />);
}

async function askForConsents(press: PartnerPress, item: ItemModel, isRepeated = false) {
  const { auth } = press.store.appManager.getApi().corvaneConnector;
  const definition = await auth.getPartnerConsentsDefinition('CANALPLUS');
  if (!press.isHere()) return;
  const { setModalContent, setErrorModal } = press.modal;
  // Without a definition there is nothing to ask, so the film is tried again with isRepeated set.
  // If that leads back here the error is shown, which keeps the two functions from calling each
  // other without end.
  if (!definition.success) {
    // The consents may have been given elsewhere in the meantime. A second look is enough.
    if (isRepeated) await setErrorModal({ localizedMessage: t('ERROR.UNKNOWN') });
    else await playCanalPlusFilm(press, item, true);
    return;
  }

  const close = () => setModalContent(null);
  const onAccept = () => press.press((next) => playCanalPlusFilm(next, item));
  const customize = () => {
    if (Device.isWeb) {
      setModalContent(
        <CanalplusConsentDialog definition={definition} onAccept={onAccept} close={close} />,
      );
      return;
    }
    // The pop-up goes with this page.
    press.navigation.navigate('CanalplusConsent', {
      definition,
      onAccept,
      // True brings back the pop-up, with the definition fetched anew rather than the one passed
      // here.
      setShowConsentsAgain: (isShown: boolean) => {
        if (isShown) press.press((next) => askForConsents(next, item));
      },
    });
  };
  setModalContent(
    <CanalplusConsentPopup
      definition={definition}
      onAccept={onAccept}
      onCustomize={customize}
      close={close}
    />,
  );
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useKitNavigation } from '../../clients/kitNavigation';
import { useStore } from '../../clients/store/mobileStore';
import { useWebRouter } from '../../clients/webRouter';
import { isPlatformAndroid, isPlatformIos, isPlatformWeb } from '../../runtime/flags';
import { BlockModalTypes } from '../dialogs/blockedModal/blockModalTypes';
import { useBlockedModal } from '../dialogs/blockedModal/useBlockedModal';
import type { PinModalInputs } from './pinModalInputs';
import { usePinProtection } from './pinProtectionContext';

export interface PinProtectedScreenInputs {
  /** No PIN opens an empty list. */
  scopes?: readonly string[];
  /** Asks by itself, once for each time that the page is opened and again after a sign-in. */
  active?: boolean;
  goBackAfterActivation?: boolean;
  goBackAfterDismiss?: boolean;
  modalProps?: PinModalInputs;
}

interface Trigger {
  triggerScopes?: readonly string[];
  activeModalProps?: PinModalInputs;
}

/** `signIn`: the viewer was asked to sign in; `away`: and has gone to do so. */
type Asked = 'nothing' | 'signIn' | 'away' | 'pin';

const NO_SCOPES: readonly string[] = [];
const HIDES_PAGES = isPlatformIos || isPlatformAndroid;

/** A page that shows its content only after a PIN. */
export function usePinProtectedScreen({
  scopes = NO_SCOPES,
  active = true,
  goBackAfterActivation = false,
  goBackAfterDismiss = true,
  modalProps,
}: PinProtectedScreenInputs = {}) {
  const navigation = useKitNavigation();
  const router = useWebRouter();
  const isFocused = useIsFocused();
  const { userData } = useStore();
  const { openPinControl, closePinControl, arePinScopesValidated } = usePinProtection();
  const { openBlockedModal, closeBlockedModal } = useBlockedModal();
  const asked = useRef<Asked>('nothing');

  const goBack = () => (router ?? { back: navigation.goBack }).back();

  function closeAfter(isLeft: boolean) {
    if (isLeft) goBack();
    // The page goes first, so that nobody sees it without the dialog.
    setTimeout(closePinControl, 0);
  }
  const dismiss = () => closeAfter(goBackAfterDismiss);

  async function activate(modalInputs?: PinModalInputs) {
    const pin = await openPinControl(null, { onModalClose: dismiss, ...modalInputs });
    if (router && !router.query && !goBackAfterActivation) router.replace(router.pathname);
    closeAfter(goBackAfterActivation);
    return pin;
  }

  function askToSignIn() {
    const frame = {
      transparent: false,
      animationType: 'none',
      onModalClose: dismiss,
      blockModalClose: isPlatformWeb,
    } as const;
    openBlockedModal(BlockModalTypes.ACCESS, '', frame, () => {
      closeBlockedModal();
      goBack();
    });
  }

  /** Rejects without a reason when the viewer closes the dialog. */
  async function triggerPinControl(
    { triggerScopes, activeModalProps = modalProps }: Trigger = { triggerScopes: NO_SCOPES },
  ): Promise<number | undefined> {
    if (!triggerScopes || arePinScopesValidated(triggerScopes)) return undefined;
    if (userData) return activate(activeModalProps);
    askToSignIn();
    return undefined;
  }

  useEffect(() => {
    // Whoever comes back finds the page as locked as before, and nothing else to press.
    if (asked.current === 'signIn' && !isFocused) asked.current = 'away';
    const isSeen = isFocused || (!HIDES_PAGES && asked.current !== 'away');
    const isAsked = asked.current === 'pin' || (asked.current === 'signIn' && !userData);
    if (isAsked || !active || !isSeen || arePinScopesValidated(scopes)) return;
    asked.current = userData ? 'pin' : 'signIn';
    // A viewer who closes the dialog has been led back already.
    triggerPinControl({ triggerScopes: scopes }).catch(() => {});
  });

  return { triggerPinControl };
}

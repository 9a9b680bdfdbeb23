/*
 * Opens the dialog for a block and supplies the default answer to its action button. `useShared`
 * builds the dialog and calls back with the type of the block, from which `resolveBlock` picks the
 * screen to go to. A caller can replace both closing and leading on with callbacks of its own.
 */
import { useKitNavigation, usePlatformRoute } from '../../../clients/kitNavigation';
import {
  VEBO_DEFAULT_ROOT_SCREENS as ROOT,
  VEBO_DEFAULT_SCREENS as SCREEN,
} from '../../../constants/screens';
import { type KitModalFrame, useModalOperations } from '../../kitModal/KitModalProvider';
import { type BlockModalType, BlockModalTypes } from './blockModalTypes';
import { type BlockMessage, useShared } from './useShared';

/** Explains to the viewer why something doesn't open, and leads to what would help. */
export function useBlockedModal() {
  const builder = useShared();
  const { closeModal } = useModalOperations();
  const navigation = useKitNavigation();
  const route = usePlatformRoute();

  // Runs only for types with an action, since the other dialogs have no button for it. Types not
  // named here, an application's own among them, end at the sign-in screen.
  function resolveBlock(type: BlockModalType): void {
    // A caller's own `onAction` replaces this whole function, so it has to close the dialog
    // itself.
    closeModal();
    if (type === BlockModalTypes.ACCOUNT) {
      navigation.navigate(SCREEN.ACCOUNT);
    } else if (type === BlockModalTypes.MVPD_PROTECTION_LEVEL_ACCESS) {
      navigation.navigate(ROOT.OTHER_SCREENS_STACK_SCREEN, {
        screen: SCREEN.MVPD_SIGNIN,
        params: { didInitialise: true, shouldSignOut: false, routeName: route?.name },
      });
    } else {
      // `push` exists on stack navigators only and adds a screen even if the same one is open
      // already; elsewhere `navigate` does the job.
      const open = navigation.push ?? navigation.navigate;
      open(ROOT.OTHER_SCREENS_STACK_SCREEN, { screen: SCREEN.SIGN_IN });
    }
  }

  const openBlockedModal = (
    type: BlockModalType,
    message?: BlockMessage,
    modalProps?: KitModalFrame,
    onClose?: () => void,
    onAction: (type: BlockModalType) => void = resolveBlock,
  ) => builder.openBlockedModal(type, message, modalProps, onAction, onClose);
  // Closes whatever the kit's one modal shows at that time, not just a dialog opened from here.
  return { openBlockedModal, closeBlockedModal: closeModal };
}

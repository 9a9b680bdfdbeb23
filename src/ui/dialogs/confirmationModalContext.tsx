import { type ComponentType, createContext, type ReactNode, use } from 'react';
import type { FailureRecord } from '@/models/failures/failureRecord';

/** How screens reach the app's one modal slot. What the slot shows is its owner's matter. */
export interface ConfirmationModalContextValue {
  /** Puts a drawn dialog into the slot, in place of what it shows; null empties it. */
  setModalContent: (content: ReactNode, onClose?: (() => void) | null) => void;
  /** Asks for the parental PIN in front of a locked item. */
  setProtectedContent: <Item>(
    item: Item,
    successCallback?: ((item: Item) => void) | null,
    fromPlayer?: boolean,
    /** Gets true after the item was unlocked, nothing when the viewer turned back. */
    closeCallback?: (isUnlocked?: boolean) => void,
    forgotPinCallback?: () => void,
    opaque?: boolean,
  ) => void;
  /** Resolves once the slot shows nothing: for what may wait, and must not displace a dialog. */
  whenFree: () => Promise<void>;
  /** Shows a failure, unless it means that the session is lost. */
  setErrorModal: (error: FailureRecord | null | undefined, callback?: () => void) => Promise<void>;
}

// Seen by what is drawn outside the signed-in app, which has no slot.
const NO_SLOT: ConfirmationModalContextValue = {
  setModalContent: () => {},
  setProtectedContent: () => {},
  whenFree: async () => {},
  setErrorModal: async () => {},
};

export const ConfirmationModalContext = createContext(NO_SLOT);

export const useConfirmationModal = () => use(ConfirmationModalContext);

/** Hands the slot's operations to a component; on equal names they win. */
export const withConfirmationModal = <Props extends object>(Component: ComponentType<Props>) =>
  function WithConfirmationModal(props: Omit<Props, keyof ConfirmationModalContextValue>) {
    return <Component {...(props as Props)} {...useConfirmationModal()} />;
  };

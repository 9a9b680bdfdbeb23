import { createContext, use } from 'react';
import type { Profile } from '../../guards/profile';
import type { PinModalInputs } from './pinModalInputs';

/** Tells whether a PIN was accepted a short enough time ago for all of these scopes. */
export type AreScopesValidated = (scopes: readonly string[]) => boolean;

export interface PinProtectionValue {
  /**
   * Resolves with the accepted PIN, or with nothing where no PIN protects anything. Rejects without
   * a reason when the dialog is closed or another opening takes its place.
   */
  openPinControl: (
    profile?: Profile | null,
    modalInputs?: PinModalInputs,
  ) => Promise<number | undefined>;
  closePinControl: () => void;
  /** Answers true when the opener closes the dialog itself. */
  handlePinSubmit: (pin: number) => boolean;
  /** The profile that the viewer wants to change to, while its PIN is asked for. */
  profileWithPin: Profile | null;
  isPinControlVisible: boolean;
  pinControlProps?: PinModalInputs;
  arePinScopesValidated: AreScopesValidated;
  updateLastValidationTime: () => void;
}

const isNeverValidated: AreScopesValidated = () => false;

export const PinProtectionContext = createContext<PinProtectionValue>({
  openPinControl: async () => undefined,
  closePinControl: () => {},
  handlePinSubmit: () => false,
  profileWithPin: null,
  isPinControlVisible: false,
  arePinScopesValidated: isNeverValidated,
  updateLastValidationTime: () => {},
});
PinProtectionContext.displayName = 'PinProtection';

/** Redraws with the dialog as well. For what is only locked or open, take `useAssetBlockers`. */
export const usePinProtection = () => use(PinProtectionContext);

/**
 * `arePinScopesValidated` by itself: another function whenever its answers change, so that hundreds
 * of tiles are redrawn then and not for the dialog.
 */
export const PinScopesContext = createContext(isNeverValidated);
PinScopesContext.displayName = 'PinScopes';

/*
 * Takes one control from usePinControl and hands it out twice: whole in PinProtectionContext, and
 * in PinScopesContext as the arePinScopesValidated function alone. The same control shows and
 * hides the dialog, which is drawn beside the children.
 */
import type { ReactNode } from 'react';
import { KitPinInputModal } from './pinInputModal/KitPinInputModal';
import { PinProtectionContext, PinScopesContext } from './pinProtectionContext';
import { useHeldBack } from './useHeldBack';
import { usePinControl } from './usePinControl';

interface PinProtectionProviderProps {
  /** Offered in the dialog to those who forgot their PIN. */
  onForgotPin?: () => void;
  children?: ReactNode;
}

/** Holds the one PIN dialog of the application, and what an accepted PIN has opened. */
export function PinProtectionProvider({ onForgotPin, children }: PinProtectionProviderProps) {
  const control = usePinControl();
  const { isPinControlVisible, pinControlProps, closePinControl } = control;
  const close = pinControlProps?.onModalClose ?? closePinControl;
  // An opener that sets dismissible to false leaves no close handler here; otherwise its own
  // onModalClose comes before closePinControl.
  const closeByViewer = useHeldBack(
    isPinControlVisible,
    pinControlProps?.dismissible === false ? undefined : close,
  );
  // onModalClose must stay behind the spread props, or the opener's handler would replace
  // closeByViewer.
  return (
    <PinScopesContext value={control.arePinScopesValidated}>
      <PinProtectionContext value={control}>
        <KitPinInputModal
          isVisible={isPinControlVisible}
          onSubmit={control.handlePinSubmit}
          profileWithPin={control.profileWithPin}
          onForgotPin={onForgotPin}
          {...pinControlProps}
          onModalClose={closeByViewer}
        />
        {children}
      </PinProtectionContext>
    </PinScopesContext>
  );
}

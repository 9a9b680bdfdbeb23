/*
 * Keeps the dialog's state and the promise of the opening that waits for an answer, and adds the
 * time windows of `usePinWindows`. `openPinControl` shows the dialog and hands out the promise;
 * `handlePinSubmit` resolves it and starts the windows, while `closePinControl` rejects it. At
 * most one opening is pending at a time.
 */
import { useRef, useState } from 'react';
import { useDeviceStore } from '../../clients/store/useDeviceStore';
import type { Profile } from '../../guards/profile';
import { useFeature } from '../../settings/useFeature';
import type { PinModalInputs } from './pinModalInputs';
import type { PinProtectionValue } from './pinProtectionContext';
import { type ScopeMinutes, usePinWindows } from './usePinWindows';

interface PendingOpening {
  resolve: (pin: number) => void;
  reject: () => void;
}

interface Dialog {
  isPinControlVisible: boolean;
  profileWithPin: Profile | null;
  pinControlProps?: PinModalInputs;
}

/**
 * One lasting object: the effect in `usePinWindows` depends on it and would restart its timer at
 * every drawing with a new one.
 */
const NO_WINDOWS: ScopeMinutes = {};
const CLOSED: Dialog = { isPinControlVisible: false, profileWithPin: null };

/** State of the PIN dialog and of what an accepted PIN has opened. */
export function usePinControl(): PinProtectionValue {
  const feature = useFeature('pinProtection');
  const { selectedProfile } = useDeviceStore();
  const windows = usePinWindows(feature?.scope ?? NO_WINDOWS, selectedProfile);
  const [dialog, setDialog] = useState(CLOSED);
  const pending = useRef<PendingOpening>(undefined);

  const hide = () => setDialog((before) => ({ ...before, isPinControlVisible: false }));
  const refusePending = () => {
    pending.current?.reject();
    pending.current = undefined;
  };

  return {
    ...dialog,
    ...windows,
    async openPinControl(profileWithPin = null, pinControlProps) {
      if (!feature?.enabled) return undefined;
      // Comes before the new promise is stored, or the earlier caller would wait forever.
      refusePending();
      setDialog({ isPinControlVisible: true, profileWithPin, pinControlProps });
      return new Promise<number>((resolve, reject) => {
        pending.current = { resolve, reject };
      });
    },
    closePinControl() {
      hide();
      refusePending();
    },
    handlePinSubmit(pin) {
      const isClosedByOpener = Boolean(dialog.pinControlProps?.onModalClose);
      setDialog((before) => ({
        ...before,
        profileWithPin: null,
        isPinControlVisible: isClosedByOpener,
      }));
      // Cleared once resolved, so the opener's later `closePinControl` only hides the dialog.
      pending.current?.resolve(pin);
      pending.current = undefined;
      windows.updateLastValidationTime();
      return isClosedByOpener;
    },
  };
}

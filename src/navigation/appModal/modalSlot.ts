import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { Device } from '@/base/device';
import { createListeners } from '@/platform/listeners';

type CloseCallback = (() => void) | null;

/**
 * What the app's one modal slot shows. It lies outside React's state, so that a dialog that opens
 * or closes redraws the slot and nothing else.
 */
export function createModalSlot() {
  let content: ReactNode = null;
  let closeCallback: CloseCallback = null;
  const changes = createListeners<void>();

  const put = (next: ReactNode, onClose: CloseCallback = null) => {
    content = next ?? null;
    closeCallback = onClose;
    // The one of a field below would cover the dialog's buttons. A dialog with fields asks for its own.
    if (content !== null && !Device.isWeb) Keyboard.dismiss();
    changes.emit();
  };

  return {
    put,
    get: () => content,
    subscribe: changes.add,
    async whenFree() {
      while (content !== null) {
        await new Promise<void>((resolve) => {
          const end = changes.add(() => {
            end();
            resolve();
          });
        });
        // A dialog may make way for the next one in the same turn.
        await new Promise((resolve) => setTimeout(resolve, 0));
      }
    },
    /** The platform wants the dialog gone. Who has put it there with a callback decides, once. */
    close() {
      if (!closeCallback) {
        put(null);
        return;
      }
      const callback = closeCallback;
      closeCallback = null;
      callback();
    },
  };
}

export type ModalSlot = ReturnType<typeof createModalSlot>;

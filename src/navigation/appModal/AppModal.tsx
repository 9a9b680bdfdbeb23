import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Modal } from '@/kit/primitives';
import { backKey } from '@/platform/backKey';
import { ConfirmationModalContext } from '@/ui';
import { createModalSetters } from './createModalSetters';
import { DialogBoundary } from './DialogBoundary';
import { createModalSlot, type ModalSlot } from './modalSlot';

const ORIENTATIONS = ['portrait', 'landscape', 'landscape-left', 'landscape-right'] as const;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', zIndex: 1 },
  filled: { flex: 1 },
  deaf: { pointerEvents: 'box-only' },
});

const DOUBLE_PRESS_DURATION = 300;

/**
 * False for a moment after each change. A dialog often has its button where the one was that opened
 * it: the second press of a double one would delete what the viewer was about to be asked about.
 */
function useSettled(content: ReactNode): boolean {
  const [settled, setSettled] = useState<ReactNode>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(content), DOUBLE_PRESS_DURATION);
    return () => clearTimeout(timer);
  }, [content]);
  return settled === content;
}

/** The content needs an answer: the back key neither closes it nor moves the page below. */
function useBackKeyHeld(isHeld: boolean) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isHeld && isFocused) return backKey.addHandler(() => true);
  }, [isHeld, isFocused]);
}

function ModalSlotView({ slot }: { slot: ModalSlot }) {
  const content = useSyncExternalStore(slot.subscribe, slot.get, slot.get);
  const isShown = content !== null;
  const guarded = <DialogBoundary onCrash={() => slot.put(null)}>{content}</DialogBoundary>;
  useBackKeyHeld(isShown);
  const isDeaf = !useSettled(content);
  if (Device.isWeb) {
    return (
      <Modal
        transparent
        animationType="slide"
        visible={isShown}
        supportedOrientations={[...ORIENTATIONS]}
        onRequestClose={slot.close}
      >
        <View style={[styles.filled, isDeaf && styles.deaf]}>{guarded}</View>
      </Modal>
    );
  }
  return isShown ? <View style={[styles.cover, isDeaf && styles.deaf]}>{guarded}</View> : null;
}

/** The one place for dialogs, notices and the parental PIN, above everything it encloses. */
export function AppModal({ children }: { children?: ReactNode }) {
  const [slot] = useState(createModalSlot);
  const [setters] = useState(() => createModalSetters(slot));
  return (
    <ConfirmationModalContext value={setters}>
      {children}
      <ModalSlotView slot={slot} />
    </ConfirmationModalContext>
  );
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ItemModel } from '@/models/items';
import { needsPin } from '@/models/rules/parentalControlRules';
import { useStoreApi } from '@/state/store';
import { useConfirmationModal } from '@/ui';

const DIALOG_DELAY = 500;

/** Stands in front of every programme that the player goes to by itself or on a button. */
export function useParentalGate(onClose: () => void) {
  const store = useStoreApi();
  const { setModalContent, setProtectedContent } = useConfirmationModal();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAsking = useRef(false);
  const [isGateOpen, setGateOpen] = useState(false);

  const leave = useEffectEvent(() => clearTimeout(timer.current));
  useEffect(() => () => leave(), []);

  function endQuestion() {
    isAsking.current = false;
    setModalContent(null);
  }

  function ask<Item extends ItemModel>(program: Item, move: (program: Item) => void) {
    isAsking.current = true;
    setProtectedContent(
      program,
      (unlocked) => {
        endQuestion();
        setGateOpen(false);
        move(unlocked);
      },
      true,
      (isUnlocked) => {
        endQuestion();
        if (!isUnlocked) onClose();
      },
      onClose,
      true,
    );
  }

  return {
    /** The PIN is being asked for, or is about to be. */
    isGateOpen,
    passGate<Item extends ItemModel>(program: Item, move: (program: Item) => void): void {
      clearTimeout(timer.current);
      // A swipe that began before the question has led elsewhere.
      if (isAsking.current) endQuestion();
      const isLocked = needsPin(program, store.getState().parentalLockConfig);
      setGateOpen(isLocked);
      if (isLocked) timer.current = setTimeout(() => ask(program, move), DIALOG_DELAY);
      else move(program);
    },
  };
}

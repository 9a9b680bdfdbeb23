import { useState } from 'react';
import { Device, lockToPortrait, unlockAllOrientations } from '@/base/device';
import type { ProgramModel } from '@/models/items';
import { restoreOwnName } from '@/models/rules/epgHelpers';
import { logEvent } from '@/state/store';
import { useConfirmationModal } from '@/ui';

interface ProgramDetails {
  /** Opens the page with the details; tablets have a panel beside the guide. */
  onSelectProgram: (item: ProgramModel) => void;
  /** The grid lets go of the pressed cell. */
  removeFocus: () => void;
}

const logDetailNavigation = (item: ProgramModel) =>
  logEvent({
    type: 'navigation',
    subtype: 'epgFullDetail',
    content1: item.getId(),
    content2: item.modelType,
  });

/** Details of a pressed programme, behind the parental PIN where it is locked. */
export function useProgramDetails({ onSelectProgram, removeFocus }: ProgramDetails) {
  const { setModalContent, setProtectedContent } = useConfirmationModal();
  const [selectedCell, setSelectedCell] = useState<ProgramModel>();

  const open = (item: ProgramModel) => {
    logDetailNavigation(item);
    if (Device.isTablet) setSelectedCell(item);
    else onSelectProgram(item);
  };

  const unlock = (item: ProgramModel) => {
    // The PIN pad is drawn upright.
    if (Device.isPhone) void lockToPortrait();
    const close = (isUnlocked = false) => {
      setModalContent(null);
      if (Device.isTablet) {
        if (!isUnlocked) setSelectedCell(undefined);
        removeFocus();
      } else if (!isUnlocked && Device.isPhone) void unlockAllOrientations();
    };
    setProtectedContent(
      item,
      () => {
        setModalContent(null);
        open(item);
      },
      false,
      close,
    );
  };

  return {
    selectedCell,
    onCellPress(cell: ProgramModel) {
      const item = restoreOwnName(cell);
      if (item.data.isLocked || item.data.isAgeBlocked) unlock(item);
      else open(item);
    },
    hidePopupDetails() {
      setSelectedCell(undefined);
      removeFocus();
    },
  };
}

import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Device } from '@/base/device';
import { ProgramModel } from '@/models/items';
import { replaceEpgNames } from '@/models/rules/epgHelpers';
import { makeDetail } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { appManager } from '@/state/manager';
import { ConfirmationModalContext, type ConfirmationModalContextValue } from '@/ui';
import { useProgramDetails } from './useProgramDetails';

/** A programme as the grid has it. */
function makeCell(marks: { isLocked?: boolean; isAgeBlocked?: boolean } = {}): ProgramModel {
  // The marks are spread last, so they win over whatever the record holds.
  const program = new ProgramModel({ ...makeDetail({ episodeId: 5 }), ...marks });
  const channel = { channelId: 7, name: 'One', hasArchive: true };
  return replaceEpgNames([{ channel, programs: [program] }])[0]?.programs[0] as ProgramModel;
}

function open() {
  // Empty until a locked cell is pressed; each such press replaces both functions with ones for
  // that item.
  const gate: { unlock?: () => void; cancel?: () => void } = {};
  const modal = {
    setModalContent: jest.fn(),
    setErrorModal: jest.fn(),
    whenFree: async () => {},
    setProtectedContent: (item, onSuccess, _fromPlayer, onClose) => {
      // Success is reported before the close. On a tablet the item is thus selected first, and the
      // close with true leaves that selection alone.
      gate.unlock = () => {
        onSuccess?.(item);
        onClose?.(true);
      };
      // Without an argument the hook's isUnlocked falls back to false, which is how it recognises
      // a cancelled PIN.
      gate.cancel = () => onClose?.();
    },
  } as ConfirmationModalContextValue;
  const onSelectProgram = jest.fn();
  const removeFocus = jest.fn();
  const log = jest.spyOn(appManager.connector.events.blogs, 'logEvent').mockReturnValue(undefined);
  const { result } = renderHook(() => useProgramDetails({ onSelectProgram, removeFocus }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ConfirmationModalContext value={modal}>{children}</ConfirmationModalContext>
    ),
  });
  return { result, gate, onSelectProgram, removeFocus, log };
}

beforeEach(() => fakes.orientation.unlockAllOrientations());
afterEach(() => {
  jest.restoreAllMocks();
  // These flags are set by plain assignment, which restoreAllMocks does not undo.
  Object.assign(Device, { isPhone: false, isTablet: false });
});

test('a programme opens under its own name', () => {
  Device.isPhone = true;
  const { result, onSelectProgram, log } = open();
  const cell = makeCell();
  expect(cell.data.name).toBe('Harbour (5)');
  result.current.onCellPress(cell);
  expect(onSelectProgram.mock.calls[0][0].getTitle()).toBe('Harbour (5)');
  expect(log).toHaveBeenCalledWith(
    expect.objectContaining({ subtype: 'epgFullDetail', content1: 700, content2: 'tv' }),
  );
});

test.each([[{ isLocked: true }], [{ isAgeBlocked: true }]])(
  'on a phone one with %j waits upright for the PIN',
  (marks) => {
    Device.isPhone = true;
    const { result, gate, onSelectProgram, log } = open();
    result.current.onCellPress(makeCell(marks));
    expect(fakes.orientation.getLock()).toBe('portrait');
    gate.cancel?.();
    expect(fakes.orientation.getLock()).toBeNull();
    expect(onSelectProgram).not.toHaveBeenCalled();
    expect(log).not.toHaveBeenCalled();

    // The cancelled press has lifted the lock, so the portrait lock seen after this one is its
    // own.
    result.current.onCellPress(makeCell(marks));
    gate.unlock?.();
    // The details give the rotation back.
    expect(fakes.orientation.getLock()).toBe('portrait');
    // One call for two presses: the cancelled one opened nothing.
    expect(onSelectProgram).toHaveBeenCalledTimes(1);
  },
);

test('on a tablet the details stay beside the guide until they are closed', () => {
  Device.isTablet = true;
  const { result, gate, removeFocus, onSelectProgram } = open();
  act(() => result.current.onCellPress(makeCell()));
  expect(result.current.selectedCell?.getId()).toBe(700);
  // The panel still holds the first programme while the PIN is asked for; cancelling clears that
  // one, too.
  act(() => result.current.onCellPress(makeCell({ isLocked: true })));
  act(() => gate.cancel?.());
  expect(result.current.selectedCell).toBeUndefined();
  act(() => result.current.onCellPress(makeCell({ isLocked: true })));
  act(() => gate.unlock?.());
  expect(result.current.selectedCell).toBeDefined();
  act(() => result.current.hidePopupDetails());
  expect(result.current.selectedCell).toBeUndefined();
  // Once each for the cancelled PIN, the accepted PIN and hidePopupDetails. The first press, of an
  // unlocked cell, leaves the focus alone.
  expect(removeFocus).toHaveBeenCalledTimes(3);
  expect(onSelectProgram).not.toHaveBeenCalled();
});

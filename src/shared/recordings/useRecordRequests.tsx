import type { ReactNode } from 'react';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { toFailure } from '@/models/failures/failureRecord';
import type { AnyProgramModel } from '@/models/items';
import { isLiveTv } from '@/models/rules/assetHelpers';
import {
  getPlatformsStorageString,
  getRecordingForItem,
  getRecordingIdsString,
  getRecordingIdsStringByStorage,
} from '@/models/rules/recordingHelpers';
import { useRequest } from '@/shared/form';
import { useIsShown } from '@/shared/pages';
import { useRecordingCalls } from '@/state/contexts';
import type { ReportedError } from '@/state/contexts/appErrorHandler';
import { getUserId } from '@/state/manager';
import { useStoreApi } from '@/state/store';
import { ActivityIndicator, FullRecordStorageDialog, useConfirmationModal } from '@/ui';
import type { RecordingAction } from './recordingPages';
import type { RecordingPlatformFlags } from './recordingPlatforms';

interface RecordRequestsInputs {
  item: AnyProgramModel;
  chosen: RecordingPlatformFlags;
  isLandscape: boolean;
  onClose: (value?: boolean) => void;
  onRecordStateChanged: () => void;
  setError: (report: ReportedError) => void;
  setModalContent: (content: ReactNode) => void;
}

const screenId = 'recordPage';

/** What the dialog's accept button does on each page, and how that ends. */
export function useRecordRequests({
  item,
  chosen,
  isLandscape,
  onClose,
  onRecordStateChanged,
  setError,
  setModalContent,
}: RecordRequestsInputs) {
  const calls = useRecordingCalls(item);
  const { message, setMessage, isBusy, send } = useRequest();
  /** Not any more once the viewer has left, or the storage warning has taken its place. */
  const isShown = useIsShown();
  const { whenFree } = useConfirmationModal();
  const store = useStoreApi();
  const getViewer = () => getUserId(store.getState().userData);

  /**
   * Sends one request, which tells whether it has changed anything. `isForced`: the viewer has come
   * from the storage warning, so the place of the dialog is still theirs.
   */
  const run = (request: () => Promise<boolean>, closingValue?: boolean, isForced = false) => {
    const finish = (value?: boolean) => {
      onRecordStateChanged();
      if (isForced && !isShown()) setModalContent(null);
      if (isShown() || isForced) onClose(value);
    };
    const fail = (error: unknown) => {
      if (toFailure(error).isPartial) {
        finish();
        setError({ error, screenId });
      } else if (isShown()) {
        // A dialog would take the place of this one, and the viewer's choices with it.
        setMessage(getErrorMessage(error));
        setError({ error, screenId, isToldByPage: true });
      } else {
        if (isForced) setModalContent(null);
        setError({ error, screenId });
      }
    };
    setMessage('');
    void send(
      async () => {
        if (await request()) finish(closingValue);
      },
      { onFailure: fail },
    );
  };

  function record(isSeries: boolean, isForced = false) {
    const storage = getPlatformsStorageString({
      iptv: chosen.iptv && item.isRecordableOnPlatform('iptv'),
      go: chosen.go && item.isRecordableOnPlatform('go'),
    });
    const viewer = getViewer();
    const request = async () => {
      const isFull = !isForced && (await calls.isRecordingStorageFull(storage));
      // Who has left meanwhile has pressed "Record" all the same, and may be at another dialog.
      if (isFull && !isShown()) await whenFree();
      // Signed out meanwhile: the recording would be that of the next viewer.
      if (getViewer() !== viewer) return false;
      if (isFull) {
        warn(isSeries);
        return false;
      }
      await calls.record(isSeries, storage);
      return true;
    };
    run(request, undefined, isForced);
  }

  function warn(isSeries: boolean) {
    const confirm = () => {
      setModalContent(isShown() ? null : <ActivityIndicator isOverlay />);
      record(isSeries, true);
    };
    setModalContent(
      <FullRecordStorageDialog
        onConfirm={confirm}
        onCancel={() => setModalContent(null)}
        mode={isLandscape ? 'landscape' : 'portrait'}
      />,
    );
  }

  /** Cancels what is planned or deletes what was recorded. */
  function remove(action: 'cancel' | 'delete', isSeries: boolean) {
    const { ids = {} } = getRecordingForItem(item);
    const hasBoth = Boolean(ids.go && ids.iptv);
    const storage = getPlatformsStorageString(
      hasBoth ? chosen : { go: Boolean(ids.go), iptv: Boolean(ids.iptv) },
    );
    const idsText = hasBoth
      ? getRecordingIdsStringByStorage(ids, chosen)
      : getRecordingIdsString(ids);
    const request = async () => {
      if (action === 'cancel') await calls.cancelRecording(isSeries, storage, idsText);
      else await calls.deleteRecording(isSeries, storage, idsText);
      return true;
    };
    // The details of a recording have nothing left to show once it is deleted.
    const isGone: boolean = action === 'cancel' ? isSeries : !isLiveTv(item);
    run(request, isGone);
  }

  const accept = (action: RecordingAction, isSeries: boolean) =>
    action === 'set' ? record(isSeries) : remove(action, isSeries);
  return { accept, isBusy, message };
}

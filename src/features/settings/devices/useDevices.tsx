/*
 * Merges the account's devices into one list and removes them once the viewer confirms. A removal
 * passes from the dialog to the request, then hides the device by its id and queues a reload for
 * the new count of free places. The caller thus sees the device vanish before the reload has come.
 */
import { useRef, useState } from 'react';
import { getDeviceName } from '@/base/device';
import { t } from '@/base/translations';
import type { DeviceEntry } from '@/models/records/session';
import { useLoad } from '@/shared/form';
import { usePageModal } from '@/shared/pages';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import { useStore } from '@/state/store';
import { ConfirmationModal } from '@/ui';

/** The device in use, the others of the account, and how one of those is deleted. */
export function useDevices() {
  const appManager = useStore((store) => store.appManager);
  const { setError } = useAppErrorHandler();
  const { setModalContent } = usePageModal();
  // Deleted ones are still listed until the new list has come.
  const [deleted, setDeleted] = useState<readonly number[]>([]);
  // Ids whose request is under way. A list, because a second removal may start before the first
  // has ended.
  const [deleting, setDeleting] = useState<readonly number[]>([]);

  const { result, message, isBusy, load } = useLoad(async () => {
    const devices = await appManager.getApi().listDevices();
    const { thisDevice, smallScreenDevices, stbAndBigScreenDevices } = devices;
    // An unregistered device has no name from the account, so its own is asked for.
    return {
      remainingCount: devices.remainingSmallScreenDevicesCount,
      thisDevice: {
        ...thisDevice,
        name: thisDevice.registered ? thisDevice.name : await getDeviceName(),
      },
      others: [
        ...Object.values(smallScreenDevices ?? {}),
        ...Object.values(stbAndBigScreenDevices ?? {}),
      ],
    };
  });

  // End of the chain of reloads. With two quick removals the second reload waits for the first, so
  // its list is asked for when both devices are gone.
  const lastLoad = useRef(Promise.resolve());

  async function deleteDevice({ id }: DeviceEntry) {
    setModalContent(null);
    setDeleting((ids) => [...ids, id]);
    try {
      await appManager.getApi().deleteDevice(id);
      // Reached only when the request succeeded; after a failure the device stays listed.
      setDeleted((ids) => [...ids, id]);
      // Tells how many more devices there may be now. One that runs may not know of this removal.
      lastLoad.current = lastLoad.current.then(load);
    } catch (error) {
      setError({ error, screenId: 'deviceManagement' });
    }
    // Runs after success and failure alike, without waiting for the reload.
    setDeleting((ids) => ids.filter((other) => other !== id));
  }
  function askToDelete(device: DeviceEntry) {
    const action = t('COMMON.DELETE_DEVICE_DELETE');
    setModalContent(
      <ConfirmationModal
        icon="warning_yellow_black"
        header={`${action} "${device.name}"`}
        message={t('COMMON.DELETE_DEVICE_MESSAGE')}
        confirmLabel={action}
        cancelLabel={t('COMMON.BTN_CANCEL')}
        onConfirm={() => void deleteDevice(device)}
        onCancel={() => setModalContent(null)}
      />,
    );
  }
  const devices = result && {
    ...result,
    others: result.others.filter(({ id }) => !deleted.includes(id)),
  };
  return { devices, deleting, askToDelete, message, isBusy, load };
}

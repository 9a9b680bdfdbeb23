/*
 * Gives the pages below the list of reminders and the means to set, find and cancel them.
 * NotificationsService owns the list, and this component only mirrors it and redraws when told of
 * a change. An effect follows the reminders while the provider is mounted. Failures of setting,
 * cancelling and following all end in the app's error handler.
 */
import { type ReactNode, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { t } from '@/base/translations';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';
import {
  NotificationsContext,
  type NotificationsValue,
  notificationOptions,
} from '@/state/contexts/notifications';
import { logEvent, useStoreApi } from '@/state/store';
import { ConfirmationModal, useConfirmationModal } from '@/ui';
import { followReminders } from './followReminders';
import { NotificationsService } from './notificationsService';

const SCREEN_ID = 'notification';
/**
 * Must return the same object until the schedules change: React compares snapshots by identity and
 * would otherwise render again and again.
 */
const getSchedules = () => NotificationsService.schedules;

/** Reminders of programmes for all pages below, and their dialogs when they are due. */
export function NotificationsContextProvider({ children }: { children?: ReactNode }) {
  const store = useStoreApi();
  const modal = useConfirmationModal();
  const { setError } = useAppErrorHandler();
  const notifications = useSyncExternalStore(
    NotificationsService.subscribe,
    getSchedules,
    getSchedules,
  );
  const reportFailure = (error: unknown) => setError({ error, screenId: SCREEN_ID });

  // Lets the effect reach the latest setError without depending on it, so that following restarts
  // only with another store or modal.
  const onFailure = useEffectEvent(reportFailure);
  useEffect(
    () => followReminders({ store, modal, reportFailure: (error) => onFailure(error) }),
    [store, modal],
  );

  const tellBlocked = () => {
    const close = () => modal.setModalContent(null);
    modal.setModalContent(
      <ConfirmationModal
        header={t('COMMON.INFORMATION_MSG')}
        icon="warning_yellow_black"
        message={t('NOTIFICATION.SYSTEM_BLOCKED')}
        confirmLabel={t('COMMON.I_UNDERSTAND')}
        onConfirm={close}
        onClose={close}
      />,
    );
  };

  const value: NotificationsValue = {
    notificationOptions,
    notifications,
    // Resolves to false both when the service declines and when it throws; the first shows the
    // dialog about blocked notifications, the second reports an error. The log entry is written
    // before the attempt, whatever comes of it.
    async scheduleNotification(item, timeOffsetMin) {
      const [content1, content2] = [item.getId(), timeOffsetMin];
      logEvent({ type: 'action', subtype: 'reminderSet', content1, content2 });
      try {
        // Read at the moment of the call, so the current parental lock settings count without a
        // subscription to the store.
        const { parentalLockConfig } = store.getState();
        const isSet = await NotificationsService.scheduleNotification(
          item,
          timeOffsetMin,
          parentalLockConfig,
        );
        if (!isSet) tellBlocked();
        return isSet;
      } catch (error) {
        reportFailure(error);
        return false;
      }
    },
    getNotificationByItem: async (item) => NotificationsService.getNotification(item),
    // A failure is reported and not thrown on, so the promise resolves either way and the caller
    // cannot tell from it.
    async cancelNotificationByItem(item) {
      logEvent({ type: 'action', subtype: 'reminderDelete', content1: item.getId() });
      try {
        await NotificationsService.cancelScheduledNotification(item);
      } catch (error) {
        reportFailure(error);
      }
    },
  };

  return <NotificationsContext value={value}>{children}</NotificationsContext>;
}

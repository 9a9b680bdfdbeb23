import { t } from '@/base/translations';

/** How soon the programme starts. */
export const getNotificationText = (minutes: number): string =>
  minutes === 0
    ? `${t('NOTIFICATION.ALERT_STARTING_NOW')}.`
    : `${t('NOTIFICATION.ALERT')} ${minutes} ${t('COMMON.MINUTES')}.`;

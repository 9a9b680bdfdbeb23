import { MINUTE } from '@/base/time/units';

/** Locks again some time after the PIN was entered. One timer for the whole process. */
export const AutoParentalLockService = {
  timeout: undefined as ReturnType<typeof setTimeout> | undefined,

  startTimeout(minutes: number, onTimeout?: () => void): void {
    AutoParentalLockService.clearTimeout();
    AutoParentalLockService.timeout = setTimeout(() => {
      AutoParentalLockService.timeout = undefined;
      onTimeout?.();
    }, minutes * MINUTE);
  },

  clearTimeout(): void {
    clearTimeout(AutoParentalLockService.timeout);
    AutoParentalLockService.timeout = undefined;
  },
};

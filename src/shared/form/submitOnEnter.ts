import { Device } from '@/base/device';

/**
 * For the last field of a form. "Done" on a touch keyboard only closes the keyboard; with a real
 * one, Enter is how a form is sent.
 */
export const submitOnEnter = (submit: () => void) => (Device.isWeb ? submit : undefined);

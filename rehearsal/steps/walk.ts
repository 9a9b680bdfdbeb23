import type { DeviceModel } from '../phone/devices.ts';
import type { Phone } from '../phone/phone.ts';

export const SECOND = 1000;
export const FIRST_ACTIVITY = 11;

export const pass = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

export interface Walk {
  phone: Phone;
  model: DeviceModel;
  /** Each begins where the last one has ended. */
  step: (title: string, act: () => Promise<void>) => Promise<void>;
  /** iPhones have no key for it. */
  goBack: () => Promise<void>;
}

import { keyValueStore } from '@/platform/keyValueStore';
import type { DeviceFacts } from './deviceTypesList';

const KEY = 'deviceType';

interface Remembered {
  /** Settings may come from the backup of another device. */
  device: string;
  /** Empty where no list has the device. */
  type: string;
}

const getName = ({ brand, device }: DeviceFacts) => `${brand} ${device}`;

/** The type that the last start has learned; nothing when there was none on this device. */
export async function recallType(facts: DeviceFacts): Promise<string | undefined> {
  try {
    const [text] = await keyValueStore.getMany([KEY]);
    const { device, type } = JSON.parse(text ?? '{}') as Partial<Remembered>;
    return device === getName(facts) && typeof type === 'string' ? type : undefined;
  } catch {
    return undefined;
  }
}

export async function rememberType(facts: DeviceFacts, type: string): Promise<void> {
  const record: Remembered = { device: getName(facts), type };
  try {
    await keyValueStore.setMany([[KEY, JSON.stringify(record)]]);
  } catch (error) {
    console.warn('The device type could not be stored', error);
  }
}

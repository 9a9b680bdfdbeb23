import { BUILD_SETTINGS } from '@/base/constants/buildSettings';

const SystemDate = Date;

/** Sets the clock of the demo back end and that of this page. Both run on from there. */
export async function setClocks(now: number): Promise<void> {
  const body = JSON.stringify({ now });
  await fetch(new URL('/control/clock', BUILD_SETTINGS.tolvaUri), { method: 'POST', body });
  const shift = now - SystemDate.now();
  globalThis.Date = class extends SystemDate {
    constructor(...values: [] | [number | string | Date]) {
      super(...((values.length > 0 ? values : [SystemDate.now() + shift]) as [number]));
    }
    static override now() {
      return SystemDate.now() + shift;
    }
  } as DateConstructor;
}

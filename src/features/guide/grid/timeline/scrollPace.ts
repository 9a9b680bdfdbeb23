import { createContext, use, useEffect, useState } from 'react';
import { createListeners } from '@/platform/listeners';

/** In pixels a millisecond: some six channels a second. */
const FAST = 0.5;
/** Without news for so long, the frame stands. */
const REST = 150;

/** Tells how fast a frame is scrolled through its channels. */
export function createScrollPace() {
  const slowings = createListeners<void>();
  let last = { y: 0, at: 0 };
  let isFast = false;
  let timer: ReturnType<typeof setTimeout>;
  const slowDown = () => {
    if (!isFast) return;
    isFast = false;
    slowings.emit();
  };
  return {
    move(y: number) {
      const at = performance.now();
      const speed = Math.abs(y - last.y) / Math.max(1, at - last.at);
      last = { y, at };
      clearTimeout(timer);
      if (speed < FAST) {
        slowDown();
        return;
      }
      isFast = true;
      timer = setTimeout(slowDown, REST);
    },
    isFast: () => isFast,
    onSlow: slowings.add,
  };
}

/** Of the frame around; nothing where the platform loads pictures beside what it draws. */
export const ScrollPaceContext = createContext<ReturnType<typeof createScrollPace> | null>(null);

const asked = new Set<string>();

/**
 * Whether it is time to ask for a picture. Browsers unpack those that are new to them between two
 * frames, which a fast scroll has no time for; by then the picture may be out of sight anyway.
 */
export function useTimeForPicture(address: string | undefined): boolean {
  const pace = use(ScrollPaceContext);
  const [isWaiting, setWaiting] = useState(() => Boolean(pace?.isFast()));
  const isTime = !isWaiting || (address !== undefined && asked.has(address));
  useEffect(() => {
    if (!isTime) {
      const end = pace?.onSlow(() => setWaiting(false));
      // The frame may have slowed down since this was drawn.
      if (!pace?.isFast()) setWaiting(false);
      return end;
    }
    if (address) asked.add(address);
  }, [pace, isTime, address]);
  return isTime;
}

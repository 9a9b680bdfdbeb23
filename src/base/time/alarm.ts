import { MINUTE } from './units';

/**
 * Rings once, when the clock shows the time or has passed it. A single timer would be late by as long
 * as the device has slept, and one of more than 24 days would end at once.
 */
export function setAlarm(time: number, ring: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    const rest = time - Date.now();
    timer = setTimeout(() => (Date.now() < time ? wait() : ring()), Math.min(rest, MINUTE));
  };
  wait();
  return () => clearTimeout(timer);
}

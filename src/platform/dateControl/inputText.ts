import type { DateControlProps } from './types';

type Mode = DateControlProps['mode'];

const pad = (value: number, length = 2) => String(value).padStart(length, '0');

/** As browsers' date and time inputs write their values: local, "2024-02-29" or "20:15". */
export function toInputText(date: Date, mode: Mode): string {
  return mode === 'time'
    ? `${pad(date.getHours())}:${pad(date.getMinutes())}`
    : `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}

/** `date` with the day or the time of such a text; nothing while the text is not complete. */
export function readInputText(text: string, mode: Mode, date: Date): Date | undefined {
  const [first, second, third] = text.split(/[-:]/).map(Number);
  if (first === undefined || second === undefined) return undefined;
  const next = new Date(date);
  if (mode === 'time') next.setHours(first, second, 0, 0);
  else next.setFullYear(first, second - 1, third);
  return next;
}

import type { CSSProperties } from 'react';
import { readInputText, toInputText } from './inputText';
import type { DateControlProps } from './types';

export type { DateControlProps } from './types';

export const isDateControlDialog = false;

const STYLE: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: 48,
  padding: '0 12px',
  border: '1px solid #6C6C6C',
  borderRadius: 8,
  background: 'transparent',
  color: '#FFFFFF',
  colorScheme: 'dark',
  font: '20px system-ui, sans-serif',
};

/** The browser only greys out what lies beyond the bounds; typed dates pass it. */
function keepWithin(date: Date, { minimumDate, maximumDate }: DateControlProps): Date {
  if (maximumDate && date > maximumDate) return maximumDate;
  if (minimumDate && date < minimumDate) return minimumDate;
  return date;
}

export function DateControl(props: DateControlProps) {
  const { mode, value, minimumDate, maximumDate, onChange } = props;
  // A time's bounds may lie on other days than the value.
  const getBound = (date?: Date) => (date && mode === 'date' ? toInputText(date, mode) : undefined);
  return (
    <input
      type={mode}
      style={STYLE}
      // Keeps what is typed: half a date is none yet.
      defaultValue={toInputText(value, mode)}
      min={getBound(minimumDate)}
      max={getBound(maximumDate)}
      onChange={({ target }) => {
        const date = readInputText(target.value, mode, value);
        if (date) onChange(keepWithin(date, props));
      }}
    />
  );
}

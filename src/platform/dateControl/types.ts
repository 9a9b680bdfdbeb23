export interface DateControlProps {
  mode: 'date' | 'time';
  /** Offered at first. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Android's dialog only: wheels in place of a calendar or a clock. */
  isSpinner?: boolean;
  /** Android's dialog only. */
  is24Hours?: boolean;
  /** Each new choice; from a dialog the one that the viewer has confirmed. */
  onChange: (date: Date) => void;
  /** A dialog was left without a choice. */
  onDismiss?: () => void;
}

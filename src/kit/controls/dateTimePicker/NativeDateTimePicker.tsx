/*
 * Offers one dialog for dates and times on all platforms. Where DateControl is a dialog by itself,
 * it is used directly; elsewhere DateDialog puts it in a modal with buttons. Either way the
 * outcome becomes one onChange call, of type 'set' with a date or 'dismissed' without. The dialog
 * doesn't close itself: the parent must stop drawing it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateControl, type DateControlProps, isDateControlDialog } from '@/platform/dateControl';
import { Modal } from '../../primitives/Modal';
import { View } from '../../primitives/View';
import { kitText } from '../../texts/kitText';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { useTheme } from '../../theme/ThemeContext';
import { Backdrop } from '../Backdrop';
import { TertiaryButton } from '../tertiaryButton/TertiaryButton';
import { TertiaryButtonWithoutBg } from '../tertiaryButtonWithoutBg/TertiaryButtonWithoutBg';
import { type AndroidDisplay, DATE, type PickerMode, SPINNER } from './constants';

/** What the dialog reports: a choice, or that the viewer has left it. */
export interface DateTimePickerEvent {
  type: 'set' | 'dismissed';
}

export interface NativeDateTimePickerProps {
  mode?: PickerMode;
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /**
   * Only SPINNER makes a difference here; other values act like the default.
   */
  display?: AndroidDisplay;
  is24Hours?: boolean;
  /** Without a date when the viewer has left the dialog. */
  onChange: (event: DateTimePickerEvent, date?: Date) => void;
}

const getStyles = createThemedStyles(({ color }) =>
  StyleSheet.create({
    window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
    panel: {
      width: '90%',
      maxWidth: 380,
      padding: 16,
      gap: 16,
      borderRadius: 12,
      backgroundColor: color.darker2,
    },
    buttons: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 12 },
  }),
);

/** Around controls that aren't dialogs by themselves. */
function DateDialog({ value, onChange, onDismiss, ...rest }: DateControlProps) {
  const styles = getStyles(useTheme().theme);
  // A draft: the caller's value stays untouched until Done. It starts from `value` once, so a
  // later change of that prop doesn't reach an open dialog.
  const [chosen, setChosen] = useState(value);
  // The back key, the shade and Cancel all end in onDismiss, which drops the draft. Done reports
  // the draft even if nothing was changed. The shade comes before the panel, so the panel lies
  // above it and keeps its own presses.
  return (
    <Modal visible transparent animationType="fade" onRequestClose={onDismiss}>
      <View style={styles.window}>
        <Backdrop onPress={onDismiss} style={styles.shade} />
        <View style={styles.panel}>
          <DateControl {...rest} value={chosen} onChange={setChosen} />
          <View style={styles.buttons}>
            <TertiaryButtonWithoutBg title={kitText('common.cancel')} onPress={onDismiss} />
            <TertiaryButton title={kitText('common.done')} onPress={() => onChange(chosen)} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Chosen once on loading, so the component type stays the same between renders and the draft isn't
 * lost.
 */
const Dialog = isDateControlDialog ? DateControl : DateDialog;

/** The platform's dialog for a date or a time, open as long as it is drawn. */
export const NativeDateTimePicker = ({
  mode = DATE,
  display,
  onChange,
  ...rest
}: NativeDateTimePickerProps) => (
  <Dialog
    {...rest}
    mode={mode}
    isSpinner={display === SPINNER}
    onChange={(date) => onChange({ type: 'set' }, date)}
    onDismiss={() => onChange({ type: 'dismissed' })}
  />
);

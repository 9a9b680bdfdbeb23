import { type ComponentRef, useEffect, useRef } from 'react';
import { TextInput as PlatformTextInput, StyleSheet, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { TextInput } from '@/kit/primitives';
import { isWebBased } from '@/kit/runtime/buildValues';

interface PinBoxesProps {
  pinArray: readonly string[];
  onText: (text: string, index: number) => void;
  onDelete: () => void;
  /** What the PIN is for, for screen readers. */
  label: string;
  isSmall: boolean;
  /** Takes the boxes away; those that come back wait for the viewer's tap. */
  isHidden: boolean;
}

const { PIN_LENGTH } = APP_CONSTANTS;
const POSITIONS = Array.from({ length: PIN_LENGTH }, (_, index) => index);
const FIRST_FOCUS_DELAY = 100;

// Browsers offer to save a password that is typed into a masked field, but no one-time code.
const AUTO_COMPLETE = isWebBased ? 'one-time-code' : 'off';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginVertical: 25 },
  smallRow: { marginVertical: Device.isAndroid ? 10 : 15 },
  box: {
    width: 60,
    height: 60,
    marginHorizontal: 10,
    padding: 0,
    borderRadius: 5,
    backgroundColor: '#FFFFFF',
    color: 'black',
    fontSize: 30,
    textAlign: 'center',
  },
  smallBox: Device.isAndroid ? { width: 40, height: 40, fontSize: 20 } : {},
});

// Each platform knows one of the two.
const findFocusedField = (): unknown =>
  isWebBased
    ? PlatformTextInput.State.currentlyFocusedField()
    : PlatformTextInput.State.currentlyFocusedInput();

export function PinBoxes({ pinArray, onText, onDelete, label, isSmall, isHidden }: PinBoxesProps) {
  const boxes = useRef<(ComponentRef<typeof PlatformTextInput> | null)[]>([]);
  const position = pinArray.length;
  const lastPosition = useRef(position);

  useEffect(() => {
    const before = findFocusedField();
    const timer = setTimeout(() => {
      // The viewer may have begun to type elsewhere in the meantime.
      if (findFocusedField() === before) boxes.current[0]?.focus();
    }, FIRST_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (lastPosition.current === position) return;
    lastPosition.current = position;
    if (position < PIN_LENGTH) {
      boxes.current[position]?.focus();
    } else {
      // The PIN is being checked: the keyboard closes.
      for (const box of boxes.current) box?.blur();
    }
  }, [position]);

  if (isHidden) return null;
  return (
    <View style={[styles.row, isSmall && styles.smallRow]}>
      {POSITIONS.map((index) => (
        <TextInput
          key={index}
          ref={(box) => {
            boxes.current[index] = box;
          }}
          testID={`pin_input_${index}`}
          accessibilityLabel={`${label} ${index + 1}/${PIN_LENGTH}`}
          value={pinArray[index] ?? ''}
          onChangeText={(text) => onText(text, index)}
          onKeyPress={({ nativeEvent }) => {
            if (nativeEvent.key === 'Backspace') onDelete();
          }}
          // Digits fill the boxes from the left, so the next one is the place to type.
          onFocus={() => boxes.current[position]?.focus()}
          tabIndex={index === Math.min(position, PIN_LENGTH - 1) ? 0 : -1}
          secureTextEntry
          keyboardType="number-pad"
          autoComplete={AUTO_COMPLETE}
          autoCorrect={false}
          importantForAutofill="no"
          disableFullscreenUI
          style={[styles.box, isSmall && styles.smallBox]}
        />
      ))}
    </View>
  );
}

import type { ComponentRef, ReactNode } from 'react';
import {
  type TextInput as PlatformTextInput,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Interactable } from '../../../../primitives/Interactable';
import { TextInput, type TextInputProps } from '../../../../primitives/TextInput';
import { View } from '../../../../primitives/View';
import { isWebBased } from '../../../../runtime/buildValues';

export const TEXT_INPUT_TEST_ID_PREFIX = 'text-input-';
const CELL_TEST_ID_PREFIX = 'text-cell-';

// Browsers offer to save a password that is typed into a masked field, but no one-time code.
const AUTO_COMPLETE = isWebBased ? 'one-time-code' : 'off';

export const sequentialInputStyles = StyleSheet.create({
  invisible: { ...StyleSheet.absoluteFill, opacity: 0 },
});

export type Field = ComponentRef<typeof PlatformTextInput>;

interface Cell {
  focused: boolean;
  value?: string;
}

type PassedOn = Pick<
  TextInputProps,
  'secureTextEntry' | 'disableFullscreenUI' | 'keyboardType' | 'keyboardAppearance' | 'editable'
>;

export interface SequentialInputProps extends PassedOn {
  numberOfInputs?: number;
  /** What the viewer sees of a cell. */
  renderInput?: (cell: Cell) => ReactNode;
  focusUnderlineStyle?: StyleProp<ViewStyle>;
  /** For screen readers, which get the cell's place as well. */
  label?: string;
  values?: readonly string[];
  setInputRef?: (field: Field | null, index: number) => void;
  indexOfFocusedInput?: number;
  setIndexOfFocusedInput?: (index: number) => void;
  onChangeHandler?: (text: string, index: number) => void;
  handleBack?: (key: string, index: number) => void;
}

/** A row of cells for one character each. The fields that take the text lie unseen over them. */
export function SequentialInput({
  numberOfInputs = 1,
  renderInput,
  focusUnderlineStyle,
  label = '',
  values = [],
  setInputRef,
  indexOfFocusedInput,
  setIndexOfFocusedInput,
  onChangeHandler,
  handleBack,
  ...passedOn
}: SequentialInputProps) {
  return Array.from({ length: numberOfInputs }, (_, index) => {
    const focused = index === indexOfFocusedInput && passedOn.editable !== false;
    return (
      // The cells never change places.
      // biome-ignore lint/suspicious/noArrayIndexKey: the place is what a cell is
      <View key={index}>
        {renderInput?.({ focused, value: values[index] })}
        <TextInput
          {...passedOn}
          ref={(field) => setInputRef?.(field, index)}
          testID={`${TEXT_INPUT_TEST_ID_PREFIX}${index}`}
          accessibilityLabel={`${label} ${index + 1}/${numberOfInputs}`}
          style={sequentialInputStyles.invisible}
          value={values[index] ?? ''}
          onChangeText={(text) => onChangeHandler?.(text, index)}
          onKeyPress={({ nativeEvent }) => handleBack?.(nativeEvent.key, index)}
          caretHidden
          autoComplete={AUTO_COMPLETE}
          autoCorrect={false}
          importantForAutofill="no"
          tabIndex={focused ? 0 : -1}
        />
        {focused ? <View style={focusUnderlineStyle} /> : null}
        {/* It draws nothing. Without its opacity iOS would give it no touch. */}
        <Interactable
          testID={`${CELL_TEST_ID_PREFIX}${index}`}
          style={StyleSheet.absoluteFill}
          onPress={() => setIndexOfFocusedInput?.(index)}
          disabled={passedOn.editable === false}
          accessible={false}
          focusable={false}
        />
      </View>
    );
  });
}

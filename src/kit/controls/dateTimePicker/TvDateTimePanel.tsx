/*
 * Draws the picker's value for a television in two forms: a single area to press, or the value
 * between a row of arrows that add and one of arrows that subtract. It keeps no state: the parent
 * holds isEntered and the value, and learns of presses with their step.
 */
import type { ComponentType } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import type { ArrowProps } from './Arrow';
import { type PickerMode, TIME_DIFFS } from './constants';
import { writeValue } from './dates';
import { useValueStyle } from './useValueStyle';

export interface TvDateTimePanelProps {
  mode: PickerMode;
  value: Date;
  style: StyleProp<ViewStyle>;
  /** With the arrows around the value. */
  isEntered: boolean;
  onEnter: () => void;
  onArrowPress: (event: GestureResponderEvent, step: number) => void;
  onFocus: () => void;
  onBlur: () => void;
  onArrowFocus: () => void;
  onArrowBlur: () => void;
  Arrow: ComponentType<ArrowProps>;
}

const { P_YEAR, P_MONTH, P_DAY, P_HOUR, P_MINUTE } = TIME_DIFFS;
const { M_YEAR, M_MONTH, M_DAY, M_HOUR, M_MINUTE } = TIME_DIFFS;

/**
 * The order is that on the screen, and the first of `plus` also receives the focus.
 */
const STEPS = {
  date: { plus: [P_YEAR, P_MONTH, P_DAY], minus: [M_YEAR, M_MONTH, M_DAY] },
  time: { plus: [P_HOUR, P_MINUTE], minus: [M_HOUR, M_MINUTE] },
};

const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
  arrows: { flexDirection: 'row', justifyContent: 'space-between' },
});

export function TvDateTimePanel({
  mode,
  value,
  style,
  isEntered,
  onEnter,
  onArrowPress,
  onFocus,
  onBlur,
  onArrowFocus,
  onArrowBlur,
  Arrow,
}: TvDateTimePanelProps) {
  // Built before the branch, because useValueStyle is a hook and must run in both forms.
  const text = <Text style={useValueStyle()}>{writeValue(value, mode)}</Text>;
  if (!isEntered) {
    return (
      <Interactable style={style} onFocus={onFocus} onBlur={onBlur} onPress={onEnter}>
        {text}
      </Interactable>
    );
  }
  // Once entered, the pressed area is gone and the focus needs a new place: the arrow for P_YEAR
  // with dates, P_HOUR with times. The steps also serve as keys, so they must differ within a row.
  const drawArrows = (steps: readonly number[]) => (
    <View style={styles.arrows}>
      {steps.map((step) => (
        <Arrow
          key={step}
          diff={step}
          hasTVPreferredFocus={step === STEPS[mode].plus[0]}
          onPress={(event) => onArrowPress(event, step)}
          onFocus={onArrowFocus}
          onBlur={onArrowBlur}
        />
      ))}
    </View>
  );
  return (
    <View style={[styles.column, style]}>
      {drawArrows(STEPS[mode].plus)}
      {text}
      {drawArrows(STEPS[mode].minus)}
    </View>
  );
}

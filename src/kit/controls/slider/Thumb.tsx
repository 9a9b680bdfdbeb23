import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import type { SliderButtonProps } from './PlusMinus';
import { getHigherValue, getLowerValue, stepifyValue } from './values';

export interface ThumbProps {
  value: number;
  min: number;
  max: number;
  step: number;
  tintColor: string;
  activeTintColor: string;
  style?: StyleProp<ViewStyle>;
  height: number;
  disabled: boolean;
  onChange: (value: number) => void;
  onStart: (value: number) => void;
  onFinish: (value: number) => void;
  renderPlusButton: (button: SliderButtonProps) => ReactNode;
  renderMinusButton: (button: SliderButtonProps) => ReactNode;
}

/** A press from elsewhere than the remote leaves the focus where it was, so nothing would end it. */
const UNFOCUSED_PRESS_LASTS = 100;
/** Presses from one end of a range without steps to the other. */
const PRESSES_ACROSS = 10;

function useFocusFlag() {
  const [hasFocus, setFocus] = useState(false);
  return { hasFocus, onFocus: () => setFocus(true), onBlur: () => setFocus(false) };
}

/** The thumb and, from one press on it to the next, a button at either end of the track. */
export function Thumb({
  value,
  min,
  max,
  step,
  tintColor,
  activeTintColor,
  style,
  height,
  disabled,
  onChange,
  onStart,
  onFinish,
  renderPlusButton,
  renderMinusButton,
}: ThumbProps) {
  const thumb = useFocusFlag();
  const minus = useFocusFlag();
  const plus = useFocusFlag();
  const [adjusting, setAdjusting] = useState<{ hadFocus: boolean } | null>(null);

  const getReported = () => stepifyValue(value, step, min, max);
  function finish() {
    onFinish(getReported());
    setAdjusting(null);
  }
  function handlePress(event?: GestureResponderEvent) {
    event?.preventDefault?.();
    event?.stopPropagation?.();
    if (adjusting) {
      finish();
      return;
    }
    onStart(getReported());
    setAdjusting({ hadFocus: thumb.hasFocus || minus.hasFocus || plus.hasFocus });
  }
  const finishLate = useEffectEvent(finish);
  useEffect(() => {
    if (!adjusting || adjusting.hadFocus) return undefined;
    const timer = setTimeout(() => finishLate(), UNFOCUSED_PRESS_LASTS);
    return () => clearTimeout(timer);
  }, [adjusting]);

  const focusStep = step || (max - min) / PRESSES_ACROSS;
  const getButton = (
    { hasFocus, ...handlers }: typeof minus,
    place: ViewStyle,
    next: number,
  ): SliderButtonProps => ({
    ...handlers,
    focused: hasFocus,
    activeTintColor,
    tintColor,
    style: [style, place],
    onPress: () => onChange(next),
  });
  return (
    <>
      {adjusting
        ? renderMinusButton(
            getButton(minus, { marginLeft: -height }, getLowerValue({ value, focusStep, min })),
          )
        : null}
      <Interactable
        disabled={disabled}
        onPress={handlePress}
        accessibilityLabel={String(value)}
        onFocus={thumb.onFocus}
        onBlur={thumb.onBlur}
        style={[
          style,
          {
            left: `${(100 * (value - min)) / (max - min || 1)}%`,
            backgroundColor: thumb.hasFocus ? activeTintColor : tintColor,
          },
        ]}
      />
      {adjusting
        ? renderPlusButton(
            getButton(
              plus,
              { right: 0, marginRight: -height },
              getHigherValue({ value, focusStep, max }),
            ),
          )
        : null}
    </>
  );
}

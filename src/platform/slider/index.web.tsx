import type { SliderProps } from '@react-native-community/slider';
import { type CSSProperties, type FocusEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export type { SliderProps };

/** Browsers' own thumb has this size: what lies beneath the pointer is what is drawn. */
const THUMB = 16;
const TRACK = 4;

const styles = StyleSheet.create({
  slider: { height: 40, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  rail: { marginHorizontal: THUMB / 2, height: TRACK, pointerEvents: 'none' },
  track: { ...StyleSheet.absoluteFill, borderRadius: TRACK / 2 },
  thumb: {
    position: 'absolute',
    top: (TRACK - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
  },
  focused: { outlineStyle: 'solid', outlineWidth: 2, outlineColor: '#FFFFFF', outlineOffset: 2 },
});

/** Lies unseen over the drawing and takes mouse, touch and keys. */
const INPUT_STYLE: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
};

/** Phones' slider as browsers offer it: the package's own form for them knows no keys. */
export function Slider({
  value = 0,
  minimumValue = 0,
  maximumValue = 1,
  step = 0,
  minimumTrackTintColor = '#009688',
  maximumTrackTintColor = '#939393',
  thumbTintColor = '#009688',
  disabled = false,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
  style,
  testID,
  accessibilityLabel,
  'aria-label': label = accessibilityLabel,
}: SliderProps) {
  // Moves with the finger, whether or not the caller passes the new value back.
  const [shown, setShown] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(value);
    setShown(value);
  }
  const [hasRing, setRing] = useState(false);
  const isSliding = useRef(false);

  const inRange = Math.min(Math.max(shown, minimumValue), maximumValue);
  const place = (100 * (inRange - minimumValue)) / (maximumValue - minimumValue || 1);

  function start() {
    if (isSliding.current) return;
    isSliding.current = true;
    onSlidingStart?.(inRange);
  }
  function finish() {
    if (!isSliding.current) return;
    isSliding.current = false;
    onSlidingComplete?.(inRange);
  }
  return (
    <View style={[styles.slider, style, disabled && styles.disabled]}>
      <View style={styles.rail}>
        <View style={[styles.track, { backgroundColor: maximumTrackTintColor }]} />
        <View
          style={[
            styles.track,
            { right: `${100 - place}%`, backgroundColor: minimumTrackTintColor },
          ]}
        />
        <View
          style={[
            styles.thumb,
            { left: `${place}%`, backgroundColor: thumbTintColor },
            hasRing && styles.focused,
          ]}
        />
      </View>
      <input
        type="range"
        style={INPUT_STYLE}
        min={minimumValue}
        max={maximumValue}
        step={step || 'any'}
        value={inRange}
        disabled={disabled}
        aria-label={label}
        data-testid={testID}
        onPointerDown={start}
        onChange={({ target }) => {
          start();
          setShown(target.valueAsNumber);
          onValueChange?.(target.valueAsNumber);
        }}
        onPointerUp={finish}
        onPointerCancel={finish}
        onKeyUp={finish}
        onFocus={({ target }: FocusEvent) => setRing(target.matches(':focus-visible'))}
        onBlur={() => {
          setRing(false);
          finish();
        }}
      />
    </View>
  );
}

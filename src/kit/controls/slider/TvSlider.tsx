import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  type DimensionValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { View } from '../../primitives/View';
import { plusButton, plusMinus, type SliderButtonProps } from './PlusMinus';
import { Thumb } from './Thumb';
import { limitX, stepifyValue } from './values';

export interface TvSliderProps {
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  value?: number;
  minimumValue?: number;
  maximumValue?: number;
  /** Between two allowed values, counted from the lowest; 0 allows all. */
  step?: number;
  onSlidingStart?: (value: number) => void;
  onSlidingComplete?: (value: number) => void;
  /** Also told the nearest allowed value when a bound leaves `value` outside. */
  onValueChange?: (value: number) => void;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  thumbTintColor?: string;
  renderPlusButton?: (button: SliderButtonProps) => ReactNode;
  renderMinusButton?: (button: SliderButtonProps) => ReactNode;
}

const THUMB_SIZE = 30;
const TRACK_HEIGHT = 3;
// Its type knows the platforms of phones and browsers only.
const isSmartTv = (Platform.OS as string) === 'smarttv';

const styles = StyleSheet.create({
  slider: { position: 'relative', width: '100%', height: THUMB_SIZE },
  track: { marginTop: 15, height: TRACK_HEIGHT, display: 'flex' },
  overTrack: { marginTop: -TRACK_HEIGHT },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginTop: isSmartTv ? -15 : 0,
    marginLeft: -15,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: '#999999',
    backgroundColor: '#ffffff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumbDisabled: { opacity: 0.5 },
});

interface TrackProps {
  tintColor: string;
  width: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

export const Track = ({ tintColor, width, style }: TrackProps) => (
  <View style={[style, { backgroundColor: tintColor, width }]} />
);

const noop = () => {};

/** For remotes, which can't drag: the focus moves between the thumb and its two buttons. */
export function TvSlider({
  style,
  disabled = false,
  value = 0,
  minimumValue: min = 0,
  maximumValue: max = 1,
  step = 0,
  onSlidingStart = noop,
  onSlidingComplete = noop,
  onValueChange = noop,
  minimumTrackTintColor = '#469bff',
  maximumTrackTintColor = '#c6c8c8',
  thumbTintColor = '#ffffff',
  renderPlusButton = plusButton,
  renderMinusButton = plusMinus,
}: TvSliderProps) {
  const inBounds = limitX(value, { minX: min, maxX: max });
  const [currentValue, setCurrentValue] = useState(inBounds);
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(value);
    if (value !== currentValue) setCurrentValue(stepifyValue(value, step, min, max));
  }

  function changeValue(next: number) {
    const allowed = stepifyValue(next, step, min, max);
    setCurrentValue(allowed);
    onValueChange(allowed);
  }
  const keepWithin = useEffectEvent((minX: number, maxX: number) => {
    const limited = limitX(value, { minX, maxX });
    if (limited !== value) changeValue(limited);
  });
  useEffect(() => keepWithin(min, max), [min, max]);

  const filled: DimensionValue = `${(100 * (currentValue - min)) / (max - min || 1)}%`;
  return (
    <View style={[styles.slider, style]}>
      <Track tintColor={maximumTrackTintColor} width="100%" style={styles.track} />
      <Track
        tintColor={minimumTrackTintColor}
        width={filled}
        style={[styles.track, styles.overTrack]}
      />
      <Thumb
        value={currentValue}
        min={min}
        max={max}
        step={step}
        tintColor={thumbTintColor}
        activeTintColor={minimumTrackTintColor}
        style={[styles.thumb, disabled && styles.thumbDisabled]}
        height={THUMB_SIZE}
        disabled={disabled}
        onChange={changeValue}
        onStart={onSlidingStart}
        onFinish={onSlidingComplete}
        renderPlusButton={renderPlusButton}
        renderMinusButton={renderMinusButton}
      />
    </View>
  );
}

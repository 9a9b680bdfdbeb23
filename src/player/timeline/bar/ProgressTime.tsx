/*
 * Draws a bubble with a time in it, placed along the timeline by `progress` as a percentage. An
 * `overrideTime` comes first; otherwise the text is made from the player's position once the
 * metadata is loaded. The hooks run before the early return, because React needs the same hooks in
 * the same order on each render.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/primitives/Text';
import { isFactorTv } from '@/kit/runtime/flags';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { getFontSizeForDevice, getSizeForDevice } from '../../overlayState/sizes';
import { classNames, dataTest } from '../../overlayState/webMarks';
import { clampPercent } from './geometry';
import { getProgressTimeString, type ProgressTextInputs } from './progressText';
import type { ProgressTimeStyles } from './timelineStyles';

/**
 * Has to be a fixed number, since the box is centred by pulling it left by half of it. At 50
 * percent of a bar 400 wide, the left edge lies at 200 - 70 = 130 and the middle at 200.
 */
const WIDTH = 140;
/**
 * Serves as the bubble's height and the text's line height, which centres the line, and is part of
 * the bubble's offset: 32 + 23 = 55, or 41 + 51 = 92 on TVs.
 */
const HEIGHT = getSizeForDevice(23, 51);

const boxes = StyleSheet.create({
  place: {
    position: 'absolute',
    height: 23,
    width: WIDTH,
    marginLeft: -WIDTH / 2,
    flexDirection: 'row',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    pointerEvents: 'none',
  },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    height: HEIGHT,
    bottom: getSizeForDevice(32, 41) + HEIGHT,
  },
  time: {
    marginVertical: 0,
    marginHorizontal: 8,
    letterSpacing: getFontSizeForDevice(-0.12, -0.25),
    lineHeight: HEIGHT,
  },
});

interface ProgressTimeProps extends ProgressTextInputs {
  isVisible: boolean;
  className?: string;
  styles?: ProgressTimeStyles;
  /** A fixed text in place of the position's. */
  overrideTime?: string | false;
}

/** The time above the dot. */
export function ProgressTime({
  isVisible,
  className = '',
  styles = {},
  overrideTime = false,
  ...inputs
}: ProgressTimeProps) {
  // The player changes without React knowing, so nothing read from it may be kept.
  'use no memo';
  const { theme } = useTheme();
  const { loadedMetadata } = usePlayerTimes(inputs.playerInstance);
  // With `||`, both false and an empty override fall through to the position's text. An empty
  // result then means that no bubble is drawn.
  const text = overrideTime || (loadedMetadata ? getProgressTimeString(inputs) : '');
  if (!isVisible || !text) return null;
  // Missing progress counts as 0, which puts the bubble at the start. `as const` keeps a template
  // type ending in `%`, which the style types accept where a plain string would not pass.
  const left = `${clampPercent(inputs.progress ?? 0)}%` as const;
  return (
    <View
      testID="timeline"
      style={[boxes.place, { left }, styles.container, classNames(className, 'ProgressTime')]}
    >
      <View
        {...dataTest('ProgressTime-Container')}
        style={[
          boxes.bubble,
          { backgroundColor: theme?.color?.primary1 ?? 'transparent' },
          styles.backgroundContainer,
          classNames('ProgressTime-Container'),
        ]}
      >
        <Text
          {...dataTest('ProgressTime-Time')}
          numberOfLines={1}
          style={[
            boxes.time,
            { color: theme?.color?.textPrimary ?? 'white' },
            getFont(theme, isFactorTv ? 'h4' : 'h5'),
            styles.time,
          ]}
        >
          {text}
        </Text>
      </View>
    </View>
  );
}

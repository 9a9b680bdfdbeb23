import { useState } from 'react';
import * as ReactNative from 'react-native';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  type LightPressAreaProps,
  type LightTextProps,
  type LightViewProps,
  PICTURE_GAP,
} from './types';

/**
 * Elements for lists that draw hundreds at once. The usual views prepare each of theirs for gestures,
 * sizes and writing directions, which takes several times as long as the element itself.
 */
const { unstable_createElement: createElement } = ReactNative as unknown as {
  unstable_createElement(type: string, props: object): React.ReactElement;
};

const styles = StyleSheet.create({
  view: {
    display: 'flex',
    flexDirection: 'column',
    boxSizing: 'border-box',
    borderStyle: 'solid',
    borderWidth: 0,
  },
  text: {
    overflow: 'hidden',
    maxWidth: '100%',
    ...({ textOverflow: 'ellipsis', whiteSpace: 'nowrap' } as TextStyle),
  },
  pictures: { display: 'flex', flexDirection: 'row', alignItems: 'center', gap: PICTURE_GAP },
  pressArea: { cursor: 'pointer' } as ViewStyle,
});

export const LightView = ({ style, children }: LightViewProps) =>
  createElement('div', { style: [styles.view, style], children });

export const LightText = ({ style, pictures, children }: LightTextProps) =>
  createElement('div', {
    style: [styles.text, pictures ? styles.pictures : null, style],
    children: [pictures, children],
  });

const byMouse =
  (act: () => void) =>
  ({ pointerType }: PointerEvent) => {
    if (pointerType === 'mouse') act();
  };

export function LightPressArea({
  label,
  onPress,
  style,
  hoverStyle,
  onHover,
  pressedStyle,
  ...rest
}: LightPressAreaProps) {
  const [look, setLook] = useState<'hovered' | 'pressed'>();
  return createElement('div', {
    ...rest,
    'aria-label': label,
    // What has no room for words says them to a mouse that rests on it.
    title: rest.children ? undefined : label,
    onClick: onPress,
    // A finger that comes down may as well begin to scroll.
    onPointerEnter: byMouse(() => {
      setLook('hovered');
      onHover?.(true);
    }),
    onPointerDown: byMouse(() => setLook('pressed')),
    onPointerUp: byMouse(() => setLook('hovered')),
    onPointerLeave: () => {
      setLook(undefined);
      onHover?.(false);
    },
    onPointerCancel: () => setLook(undefined),
    style: [
      styles.view,
      styles.pressArea,
      style,
      look === 'hovered' && hoverStyle,
      look === 'pressed' && pressedStyle,
    ],
  });
}

/*
 * Shows a text cut to some lines and lets the user open and shut it. `useMeasuredText` watches the
 * text view, and its findings together with the open state kept here decide the line limit of the
 * Text. Without a gradient a toggler follows the text and gets the press handler; with one, the
 * text itself is pressable and the gradient lies over it until it is opened.
 */
import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { Text, type TextProps } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { TextToggle, type TextToggleProps } from './TextToggle';
import { getNumberOfLines, type TextView, useMeasuredText } from './useMeasuredText';

/**
 * A gradient runs between colours, so one alone is refused by the type.
 */
type AtLeastTwo<Value> = readonly [Value, Value, ...Value[]];

interface GradientProps {
  gradientColors?: AtLeastTwo<ColorValue>;
  gradientStart?: LinearGradientPoint;
  gradientEnd?: LinearGradientPoint;
  /**
   * One place for each colour, from 0 to 1. Three colours need three places here, as the default
   * has only two.
   */
  gradientLocations?: AtLeastTwo<number>;
}

export interface ExpandableTextProps extends Omit<TextProps, 'ref'>, GradientProps {
  /** Reaches the text view. */
  ref?: Ref<TextView>;
  /** While the text is cut; 0 leaves it whole. */
  numberOfLines?: number;
  /**
   * Read on the first render only; a later change neither opens nor shuts the text.
   */
  startExpanded?: boolean;
  /**
   * Left unused with `withGradient`, where the press on the text does the work.
   */
  renderToggler?: (inputs: TextToggleProps) => ReactNode;
  /** The text itself takes the press, and fades out at its end while it is cut. */
  withGradient?: boolean;
  /** Of the text with a gradient while it has the focus. */
  focusStyle?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  gradient: StyleSheet.absoluteFill,
  focused: { borderColor: 'black', borderWidth: 1 },
});

/**
 * The toggler is called as a plain function while rendering, so one that needs hooks must return
 * an element of its own component.
 */
const toggler = (inputs: TextToggleProps) => <TextToggle {...inputs} />;

/**
 * The defaults stand here because the component passes on undefined for what its caller left out.
 * They run from top to bottom, from a quarter opaque white to nearly solid, which hides the end of
 * the text most.
 */
const gradientToggler = (
  isExpanded: boolean,
  {
    gradientColors = ['#ffffff40', '#fffffff5'],
    gradientStart = { x: 0, y: 0 },
    gradientEnd = { x: 0, y: 1 },
    gradientLocations = [0, 1],
  }: GradientProps,
) =>
  isExpanded ? (
    <View />
  ) : (
    <LinearGradient
      style={styles.gradient}
      colors={gradientColors}
      start={gradientStart}
      end={gradientEnd}
      locations={gradientLocations}
    />
  );

/** A text cut to some lines, with a control that shows it whole and cuts it again. */
export function KitExpandableText({
  ref,
  numberOfLines = 0,
  startExpanded = false,
  renderToggler = toggler,
  withGradient = false,
  focusStyle = styles.focused,
  gradientColors,
  gradientStart,
  gradientEnd,
  gradientLocations,
  ...textProps
}: ExpandableTextProps) {
  const view = useRef<TextView>(null);
  // Measuring needs a ref of its own, so the caller's is filled from it. This happens after
  // mounting, when the view is already there.
  useImperativeHandle(ref, () => view.current as TextView, []);
  const [isExpanded, setExpanded] = useState(startExpanded);
  // Set only in the form with a gradient, where the text itself can take the focus.
  const [hasFocus, setFocus] = useState(false);
  const { isLimitApplied, isToggleNeeded, onLayout } = useMeasuredText(
    view,
    numberOfLines,
    textProps.children,
  );

  const toggle = () => setExpanded(!isExpanded);
  const text = (
    <Text
      {...textProps}
      ref={view}
      onLayout={(event) => {
        // This handler stands after the spread and so replaces the caller's `onLayout`, which
        // therefore has to be called on from here.
        onLayout(event);
        textProps.onLayout?.(event);
      }}
      numberOfLines={getNumberOfLines(numberOfLines, isLimitApplied, isExpanded, isToggleNeeded)}
    />
  );
  if (!withGradient) {
    return (
      <>
        {text}
        {renderToggler({ isExpanded, onPress: toggle, textProps })}
      </>
    );
  }
  // An `activeOpacity` of 1 keeps the text from fading while it is pressed.
  return (
    <Interactable
      activeOpacity={1}
      aria-expanded={isExpanded}
      onPress={toggle}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
      style={hasFocus && focusStyle}
    >
      {text}
      {gradientToggler(isExpanded, {
        gradientColors,
        gradientStart,
        gradientEnd,
        gradientLocations,
      })}
    </Interactable>
  );
}

// React's developer tools show this name in place of the function's.
KitExpandableText.displayName = 'ExpandableText';

/*
 * Draws the standard button: a frame that takes the press, an optional leading icon, a title that
 * shrinks to fit, and a caret for dropdowns. The frame's styles are exported, and the other
 * buttons take their look from them, so a change there shows in those too. Whether a dropdown is
 * open is the caller's to hold; the button only shows it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { IconComponent } from '@/kit/runtime/IconComponent';
import { Icon } from '../icon/Icon';
import { PressArea } from '../pressArea/PressArea';
import { FittedText } from './FittedText';

/**
 * `icon` reaches both the leading icon and the caret, `iconContainer` only the box around the
 * caret.
 */
interface ButtonStyle {
  button?: StyleProp<ViewStyle>;
  icon?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
  textContainer?: StyleProp<ViewStyle>;
  iconContainer?: StyleProp<ViewStyle>;
}

export interface ButtonProps {
  /**
   * Also the label for screen readers; an empty one sets no label.
   */
  title?: string;
  onPress?: () => void;
  /** Leading icon, by its name in `ICONS`. */
  iconName?: string | null;
  /** Laid over the button's own styles, part by part. */
  style?: ButtonStyle;
  /** Replaces the style of the frame whole, the disabled look included. */
  importedStyle?: StyleProp<ViewStyle>;
  isSecondary?: boolean;
  isDropdown?: boolean;
  /** The dropdown is open. */
  isToggled?: boolean;
  /**
   * Stops presses and dims the frame.
   */
  isDisabled?: boolean;
  /**
   * Matters only for a title that is still too long at its smallest size.
   */
  ellipsizeMode?: 'head' | 'middle' | 'tail' | 'clip';
  testID?: string;
  activeOpacity?: number;
}

/**
 * Also sets the caret's size and the space kept free to the right of a title beside an icon.
 */
const ICON_SIZE = 22;
/** Has room in half the width of a phone's dialog. */
const FULL_SIZE_LENGTH = 22;

/**
 * `secondary` is meant to lie over `primary`: it changes border, colours and radius and leaves
 * height, padding and least width as they are. `hovered` changes only the border's colour, so
 * nothing moves under the pointer.
 */
export const buttonFrame = StyleSheet.create({
  primary: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    alignSelf: 'stretch',
    backgroundColor: Theme.primaryButtonBackgroundColor,
    borderWidth: 2,
    borderColor: Theme.primaryButtonBorderColor,
    borderRadius: 3,
    paddingHorizontal: Theme.BU,
    minWidth: 11 * Theme.BU,
  },
  secondary: {
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
    backgroundColor: Theme.secondaryButtonBackgroundColor,
    borderRadius: 4,
  },
  disabled: { opacity: 0.5 },
  hovered: { borderColor: Theme.primaryTextColor },
});

/**
 * `paddingRight` wins over the frame's `paddingHorizontal`, which puts the caret's box at the
 * edge.
 */
const styles = StyleSheet.create({
  dropdown: { paddingRight: 0 },
  iconContainer: {
    height: '100%',
    width: ICON_SIZE + Theme.BU / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  // Its basis is the text's own width, which a button in a row grows with.
  textContainer: {
    flexGrow: 50,
    flexShrink: 1,
    height: '100%',
    justifyContent: 'center',
    alignItems: 'center',
  },
  textBesideIcon: { alignItems: 'stretch', paddingRight: ICON_SIZE },
  text: {
    fontFamily: Theme.regularFont,
    color: Theme.primaryTextColor,
    fontSize: Theme.fontSizes.button,
    textAlign: 'center',
  },
  textAtStart: { textAlign: 'left' },
});

/**
 * The title stays on one line. Up to 22 letters keep the full size; 44 would give a scale of 0.5,
 * which is raised to 0.65, and what still doesn't fit is cut. An empty title keeps the full size
 * as well.
 */
export function Button({
  title = '',
  onPress,
  iconName = null,
  style,
  importedStyle,
  isSecondary = false,
  isDropdown = false,
  isToggled = false,
  isDisabled = false,
  ellipsizeMode = 'tail',
  testID,
  activeOpacity,
}: ButtonProps) {
  // Later entries win, so the caller's style can change the frame but not the opacity of a
  // disabled button.
  const frame = importedStyle ?? [
    buttonFrame.primary,
    isSecondary && buttonFrame.secondary,
    isDropdown && styles.dropdown,
    style?.button,
    isDisabled && buttonFrame.disabled,
  ];
  // A replaced frame gets no hover look, since that belongs to the button's own border.
  return (
    <PressArea
      disabled={isDisabled}
      onPress={onPress}
      testID={testID}
      activeOpacity={activeOpacity}
      accessibilityLabel={title || undefined}
      aria-expanded={isDropdown ? isToggled : undefined}
      style={frame}
      hoverStyle={importedStyle ? undefined : buttonFrame.hovered}
    >
      {iconName ? (
        <View style={styles.iconContainer}>
          <Icon name={iconName} style={[styles.icon, style?.icon]} />
        </View>
      ) : null}
      <View style={[styles.textContainer, iconName && styles.textBesideIcon, style?.textContainer]}>
        <FittedText
          fullSizeLength={FULL_SIZE_LENGTH}
          ellipsizeMode={ellipsizeMode}
          style={[styles.text, iconName && styles.textAtStart, style?.text]}
        >
          {title}
        </FittedText>
      </View>
      {isDropdown ? (
        // Part of the button: a press here is a press on the button.
        <View style={[styles.iconContainer, style?.iconContainer]}>
          <IconComponent
            iconFont="fontAwesome"
            iconName={isToggled ? 'caret-up' : 'caret-down'}
            iconColor={isToggled ? Theme.lightThemeTextColor : Theme.primaryTextColor}
            size={ICON_SIZE}
            style={[styles.iconContainer, styles.icon, style?.icon]}
          />
        </View>
      ) : null}
    </PressArea>
  );
}

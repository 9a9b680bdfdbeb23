/*
 * Draws a button from an icon, a title and a subtitle, styled by a sheet worked out from the
 * theme. `IconContent` and `TextContent` make the content, a gradient is put between it and the
 * pressable holder if asked for, and the caller's additional styles are laid over the sheet's.
 * Nothing is kept between draws.
 */
import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/platform/gradient';
import { Interactable } from '../../primitives/Interactable';
import { isFactorTv } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { Ratio } from '../../theme/ratio';
import { useTheme } from '../../theme/ThemeContext';
import { IconContent, NO_ICON } from './IconContent';
import { TextContent } from './TextContent';
import type { ButtonSheet, IconButtonProps } from './types';

export const PARALLAX = {
  enabled: true,
  shiftDistanceX: 2,
  shiftDistanceY: 2,
  tiltAngle: 0.05,
  pressMagnification: 1,
  magnification: 1.1,
};

const ICON_SIZE = isFactorTv ? Ratio(80) : 27;
/**
 * A default stands in for undefined only, so a size of 0 gets past `ICON_SIZE` and becomes 40
 * before `IconContent` sees it.
 */
const ICON_SIZE_OF_ZERO = 40;
const TOP = { x: 0, y: 0 };
const BOTTOM = { x: 0, y: 1 };

/**
 * Used when there is no style function and also when it returns nothing.
 */
const BARE_SHEET: ButtonSheet = {
  iconSelectedContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
};

const baseStyles = StyleSheet.create({
  holder: { overflow: 'hidden' },
  gradient: { width: '100%', height: '100%' },
});

// A sheet without a text colour would leave black letters on the dark page.
const getPlainTextStyles = createThemedStyles(({ color }) => ({
  text: { color: color.textPrimary },
}));

const ignorePress = () => {};

function IconButtonView({
  icon = NO_ICON,
  iconSize = ICON_SIZE,
  title = '',
  subtitle,
  titleNumberOfLines = 1,
  subtitleNumberOfLines = 1,
  color,
  styles,
  isSelected = true,
  isOptionSelected = false,
  disabled = false,
  onPress = ignorePress,
  activeOpacity = 1,
  tvParallaxProperties = PARALLAX,
  gradientParams,
  buttonRef,
  testID,
  accessibilityLabel,
  additionalContainerStyles,
  additionalGradientContainerStyles,
  additionalIconStyles,
  additionalTextStyles,
  additionalTextContainerStyles,
  additionalSubtitleStyles,
}: IconButtonProps) {
  const { theme } = useTheme();
  const sheet = styles?.(theme) ?? BARE_SHEET;
  const plain = getPlainTextStyles(theme);
  // The icon follows the title: `color` first, then the sheet's text colour, then the theme's. An
  // empty string counts as not given.
  const iconColor = color || (sheet.text?.color as string | undefined) || plain.text.color;
  // Left undefined without a `color`, so the sheet's colour stands. It comes after the additional
  // styles and beats theirs, while `textSelected` comes later still and can beat it in the title.
  const ownColor = color ? { color } : undefined;
  // `NO_ICON` has a font but neither name nor picture, so a button given no icon gets the
  // `WithoutIcon` styles of holder and title.
  const showsIcon = Boolean(icon.iconName || icon.iconImage) && isSelected;

  // The subtitle hangs on the title: with an empty title no text is drawn at all.
  const content = (
    <>
      <IconContent
        icon={icon}
        iconSize={iconSize || ICON_SIZE_OF_ZERO}
        iconColor={iconColor}
        isSelected={isSelected}
        iconContainerStyle={[sheet.iconSelectedContainer, sheet.iconContainer]}
        iconStyle={[sheet.icon, additionalTextStyles, additionalIconStyles]}
      />
      {title && typeof title === 'string' ? (
        <TextContent
          title={title}
          subtitle={subtitle}
          titleNumberOfLines={titleNumberOfLines}
          subtitleNumberOfLines={subtitleNumberOfLines}
          titleContainerStyle={[sheet.innerHolder, additionalTextContainerStyles]}
          titleStyle={[
            plain.text,
            sheet.text,
            !showsIcon && sheet.textWithoutIcon,
            additionalTextStyles,
            ownColor,
            isOptionSelected && sheet.textSelected,
          ]}
          subtitleStyle={[plain.text, sheet.subtitle, additionalSubtitleStyles, ownColor]}
        />
      ) : null}
    </>
  );

  // Later styles win: disabled over selected, and the gradient container's additions over both.
  // `gradientParams` may replace the vertical direction, but the gradient's size stays 100% of the
  // holder, whatever `sheet.holder` sets.
  return (
    <Interactable
      {...{ tvParallaxProperties }}
      ref={buttonRef}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      activeOpacity={activeOpacity}
      onPress={onPress}
      disabled={disabled}
      style={[
        baseStyles.holder,
        sheet.holder,
        !showsIcon && sheet.holderWithoutIcon,
        additionalContainerStyles,
        isOptionSelected && sheet.holderSelected,
        disabled && sheet.holderDisabled,
        additionalGradientContainerStyles,
      ]}
    >
      {gradientParams ? (
        <LinearGradient
          start={TOP}
          end={BOTTOM}
          {...gradientParams}
          style={[sheet.holder, baseStyles.gradient]}
        >
          {content}
        </LinearGradient>
      ) : (
        content
      )}
    </Interactable>
  );
}

export const IconButton = overridable(IconButtonView, 'IconButton');

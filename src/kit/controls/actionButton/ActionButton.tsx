/*
 * Gives IconButtonMain the look of a primary button and makes the result overridable.
 */
import { isFactorTv } from '../../runtime/flags';
import { overridable } from '../../runtime/overridable';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { IconButtonMain } from '../iconButton/IconButtonMain';
import { roundHolder } from '../iconButton/roundHolder';
import type { ButtonSheet, IconButtonProps } from '../iconButton/types';

/**
 * On a television a press doesn't dim the button.
 */
const PRESSED_OPACITY = isFactorTv ? 1 : 0.5;

/**
 * Theme values are spread after the defaults they replace: the corner radius after roundHolder,
 * the font after size and weight.
 */
export const getActionButtonStyles = createThemedStyles<ButtonSheet>(({ color }, theme) => ({
  holder: {
    ...roundHolder,
    backgroundColor: color.buttonPrimary,
    ...getBorderRadius(theme.elements, 'buttonPrimary-cornerRadius'),
  },
  holderDisabled: { opacity: 0.4 },
  text: {
    color: color.textButtonPrimary,
    marginLeft: 6,
    fontSize: 18,
    fontWeight: 'bold',
    textTransform: 'uppercase',
    ...getFont(theme, 'primaryButton'),
  },
  textWithoutIcon: { marginLeft: 0 },
}));

function ActionButtonView(props: IconButtonProps) {
  // The props come last, so a caller's styles or activeOpacity replace those given here, even when
  // passed as undefined.
  return (
    <IconButtonMain styles={getActionButtonStyles} activeOpacity={PRESSED_OPACITY} {...props} />
  );
}

export const ActionButton = overridable(ActionButtonView, 'ActionButton');

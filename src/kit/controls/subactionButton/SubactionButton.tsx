import { overridable } from '../../runtime/overridable';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { IconButtonMain } from '../iconButton/IconButtonMain';
import { roundHolder } from '../iconButton/roundHolder';
import type { ButtonSheet, IconButtonProps } from '../iconButton/types';

const PRESSED_OPACITY = 0.5;

export const getSubactionButtonStyles = createThemedStyles<ButtonSheet>(({ color }, theme) => ({
  holder: {
    ...roundHolder,
    backgroundColor: color.buttonSecondary,
    ...getBorderRadius(theme.elements, 'buttonSecondary-cornerRadius'),
  },
  text: {
    color: color.textButtonSecondary,
    fontSize: 18,
    fontWeight: 'bold',
    marginLeft: 10,
    ...getFont(theme, 'secondaryButton'),
  },
  textWithoutIcon: { marginLeft: 0 },
}));

function SubactionButtonView(props: IconButtonProps) {
  return (
    <IconButtonMain styles={getSubactionButtonStyles} activeOpacity={PRESSED_OPACITY} {...props} />
  );
}

export const SubactionButton = overridable(SubactionButtonView, 'SubactionButton');

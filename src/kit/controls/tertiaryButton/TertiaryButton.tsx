import { overridable } from '../../runtime/overridable';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import { IconButtonMain } from '../iconButton/IconButtonMain';
import type { ButtonSheet, IconButtonProps } from '../iconButton/types';

export const getTertiaryButtonStyles = createThemedStyles<ButtonSheet>(({ color }, theme) => ({
  holder: {
    height: 40,
    borderRadius: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    backgroundColor: color.buttonTertiary,
    ...getBorderRadius(theme.elements, 'buttonTertiary-cornerRadius'),
  },
  holderFocused: { backgroundColor: color.menuFocus },
  text: {
    fontSize: 14,
    fontWeight: '600',
    letterSpacing: 0,
    color: color.textButtonTertiary,
    marginLeft: 6,
    ...getFont(theme, 'tertiaryButton'),
  },
  textWithoutIcon: { marginLeft: 0 },
  textFocused: { color: color.textButtonTertiary },
}));

function TertiaryButtonView(props: IconButtonProps) {
  return <IconButtonMain styles={getTertiaryButtonStyles} {...props} />;
}

export const TertiaryButton = overridable(TertiaryButtonView, 'TertiaryButton');

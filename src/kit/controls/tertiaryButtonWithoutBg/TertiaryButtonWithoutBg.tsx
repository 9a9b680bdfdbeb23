import type { ViewStyle } from 'react-native';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { IconButtonMain } from '../iconButton/IconButtonMain';
import type { ButtonSheet, IconButtonProps } from '../iconButton/types';
import { getTertiaryButtonStyles } from '../tertiaryButton/TertiaryButton';

function withoutBackground({ backgroundColor: _taken, ...style }: ViewStyle = {}): ViewStyle {
  return style;
}

export const getTertiaryButtonWithoutBgStyles = createThemedStyles<ButtonSheet>(
  (_reading, theme) => {
    const sheet = getTertiaryButtonStyles(theme);
    return {
      ...sheet,
      holder: withoutBackground(sheet.holder),
      holderFocused: withoutBackground(sheet.holderFocused),
    };
  },
);

function TertiaryButtonWithoutBgView(props: IconButtonProps) {
  return <IconButtonMain styles={getTertiaryButtonWithoutBgStyles} {...props} />;
}

export const TertiaryButtonWithoutBg = overridable(
  TertiaryButtonWithoutBgView,
  'TertiaryButtonWithoutBg',
);

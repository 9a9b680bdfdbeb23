import type { ViewStyle } from 'react-native';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles } from '../../../theme/createThemedStyles';

export interface ActionButtonSheet {
  itemActionButtonContainer?: ViewStyle;
  itemActionButton?: ViewStyle;
  itemActionButtonHighlighted?: ViewStyle;
}

export const packshotActionButtonStyles = createThemedStyles<ActionButtonSheet>(
  ({ color }, theme) => ({
    itemActionButtonContainer: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      backgroundColor: 'transparent',
      justifyContent: 'center',
      alignItems: 'center',
      left: -2,
      ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
    },
    itemActionButton: {
      position: 'absolute',
      backgroundColor: color.tileMainButton,
      width: 40,
      height: 40,
      borderRadius: 40,
      justifyContent: 'center',
      alignItems: 'center',
    },
    itemActionButtonHighlighted: { width: 62, height: 62 },
  }),
);

import type { GestureResponderEvent } from 'react-native';
import { ZindarsIcon } from '../../../primitives/Icon';
import { Interactable } from '../../../primitives/Interactable';
import { View } from '../../../primitives/View';
import { isFactorTv, isPlatformWeb } from '../../../runtime/flags';
import type { StyleFunction } from '../../../theme/createThemedStyles';
import type { ThemeIconSpec } from '../../../theme/kitTheme';
import { Ratio } from '../../../theme/ratio';
import { readTheme } from '../../../theme/readTheme';
import { useTheme } from '../../../theme/ThemeContext';
import { type ActionButtonSheet, packshotActionButtonStyles } from './actionButtonStyles';

export interface PackshotActionButtonProps {
  isHighlighted?: boolean;
  testID?: string;
  /** Key of an icon of the theme's packshots. */
  actionIcon?: string;
  /** Called with the event of the press in browsers, and with a record that holds it elsewhere. */
  onPress?: (press: unknown) => void;
  styles?: StyleFunction<ActionButtonSheet>;
  /** False for a bare area that takes the press. */
  overrideDisplayIcon?: boolean;
}

function getIconSize(isHighlighted: boolean): number {
  if (isPlatformWeb) return isHighlighted ? 36 : 30;
  if (isFactorTv) return Ratio(isHighlighted ? 80 : 60);
  return 30;
}

export function PackshotActionButton({
  isHighlighted = false,
  testID,
  actionIcon,
  onPress,
  styles = packshotActionButtonStyles,
  overrideDisplayIcon = true,
}: PackshotActionButtonProps) {
  const { theme } = useTheme();
  if (!actionIcon) return null;

  // The tile around it does the same, so keys and screen readers needn't stop here as well.
  const area = {
    testID,
    accessible: false,
    focusable: false,
    // Browsers know no button within a button.
    accessibilityRole: 'none' as const,
    onPress: (event: GestureResponderEvent) =>
      onPress?.(isPlatformWeb ? event : { data: {}, event }),
  };
  if (!overrideDisplayIcon) return <Interactable {...area} />;

  const sheet = styles(theme);
  const { color, icons } = readTheme(theme);
  const icon = (icons.packshot as Partial<Record<string, ThemeIconSpec>>)[actionIcon];
  return (
    <View style={sheet.itemActionButtonContainer}>
      <Interactable
        {...area}
        style={[sheet.itemActionButton, isHighlighted && sheet.itemActionButtonHighlighted]}
      >
        {icon ? (
          <ZindarsIcon
            font={icon.iconFont}
            name={icon.iconName}
            size={getIconSize(isHighlighted)}
            color={color.textButtonSecondary}
          />
        ) : null}
      </Interactable>
    </View>
  );
}

import type { ComponentRef, ReactNode, Ref } from 'react';
import type { StyleProp, TouchableOpacity, ViewStyle } from 'react-native';
import { Interactable, type InteractableProps } from '@/kit/primitives/Interactable';
import { View } from '@/kit/primitives/View';
import { IconName, StyledIcon } from './Icon';

export const TOUCHABLE_ICON_PADDING = 15;

/** Each side by its name, since one side given by the caller would stand over `padding` on phones. */
const PADDING: ViewStyle = {
  paddingTop: TOUCHABLE_ICON_PADDING,
  paddingBottom: TOUCHABLE_ICON_PADDING,
  paddingLeft: TOUCHABLE_ICON_PADDING,
  paddingRight: TOUCHABLE_ICON_PADDING,
};

type Handlers = Pick<
  InteractableProps,
  | 'onPress'
  | 'onPressIn'
  | 'onPressOut'
  | 'delayPressIn'
  | 'onFocus'
  | 'onBlur'
  | 'accessibilityActions'
  | 'onAccessibilityAction'
>;

export interface TouchableIconProps extends Handlers {
  iconName?: IconName;
  color?: string;
  testID?: string;
  styles?: { container?: StyleProp<ViewStyle>; icon?: StyleProp<ViewStyle> };
  backgroundColor?: string;
  activeOpacity?: number;
  /** False draws the same and takes neither presses nor focus. */
  interactable?: boolean;
  /** Draws the icon in place of the one that `iconName` names. */
  customIcon?: (color: string, style: StyleProp<ViewStyle>) => ReactNode;
  /** What a press does, for those who don't see the icon. */
  accessibilityLabel?: string;
  ref?: Ref<ComponentRef<typeof TouchableOpacity>>;
}

/** The round button of the player's controls. */
export function TouchableIcon({
  iconName = IconName.subpage,
  color = 'white',
  testID = '',
  styles,
  backgroundColor = 'transparent',
  activeOpacity = 1,
  interactable = true,
  customIcon,
  accessibilityLabel,
  ref,
  ...handlers
}: TouchableIconProps) {
  const style = [styles?.container, { backgroundColor }, PADDING];
  const icon = customIcon ? (
    customIcon(color, styles?.icon)
  ) : (
    <StyledIcon name={iconName} color={color} style={styles?.icon} />
  );
  if (!interactable) {
    return (
      <View ref={ref} testID={testID} style={style}>
        {icon}
      </View>
    );
  }
  return (
    <Interactable
      {...handlers}
      ref={ref}
      testID={testID}
      activeOpacity={activeOpacity}
      accessibilityLabel={accessibilityLabel}
      // Also where only holding it counts, and there is no `onPress` to tell.
      accessibilityRole="button"
      style={style}
    >
      {icon}
    </Interactable>
  );
}

TouchableIcon.displayName = 'TouchableIcon';

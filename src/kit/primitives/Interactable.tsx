import type { ComponentProps } from 'react';
import { TouchableOpacity, type ViewStyle } from 'react-native';
import { useMediaStyle } from '../theme/mediaQueries';

export type InteractableProps = ComponentProps<typeof TouchableOpacity>;

/**
 * The platform touchable that dims while pressed. What can be pressed counts as a button for screen
 * readers and the keyboard unless the caller gives another `accessibilityRole`.
 */
export function Interactable(props: InteractableProps) {
  const style = useMediaStyle<ViewStyle>(props.style as ViewStyle);
  const accessibilityRole = props.accessibilityRole ?? (props.onPress ? 'button' : undefined);
  return <TouchableOpacity {...props} accessibilityRole={accessibilityRole} style={style} />;
}

Interactable.displayName = 'InteractableIndex_Zindars';

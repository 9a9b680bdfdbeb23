import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Interactable, type InteractableProps } from '@/kit/primitives/Interactable';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { isFactorTv } from '@/kit/runtime/flags';
import { type IconName, StyledIcon } from '../../icons/Icon';
import { getFontSizeForDevice, getSizeForDevice } from '../../overlayState/sizes';

export interface FooterButtonStyles {
  button?: StyleProp<ViewStyle>;
  icon?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

export interface FooterButtonProps
  extends Pick<InteractableProps, 'onPress' | 'onFocus' | 'onBlur'> {
  iconName: IconName;
  styles?: FooterButtonStyles;
  activeOpacity?: number;
  /** Takes the button away. */
  disabled?: boolean;
  focused?: boolean;
  interactable?: boolean;
  testID?: string;
  /** The label. */
  children?: ReactNode;
}

const FOCUS_COLOR = '#686768';
const ICON_SIZE = getSizeForDevice(24, 44);

const sheet = StyleSheet.create({
  button: {
    flexDirection: isFactorTv ? 'column' : 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 0,
    marginHorizontal: 16,
  },
  icon: {
    borderRadius: 160,
    padding: getSizeForDevice(0, 12),
    marginHorizontal: getSizeForDevice(0, 27.5),
    backgroundColor: 'transparent',
  },
  focusedIcon: isFactorTv ? { backgroundColor: FOCUS_COLOR } : {},
  size: { width: ICON_SIZE, height: ICON_SIZE },
  label: {
    color: 'white',
    fontWeight: 'bold',
    fontSize: getFontSizeForDevice(13, 24),
    paddingTop: 2,
    marginLeft: 10,
  },
  tvLabel: {
    position: 'absolute',
    top: getSizeForDevice(80),
    width: 500,
    // Browsers hold a line within its button.
    maxWidth: 500,
    textAlign: 'center',
    marginLeft: 0,
  },
  hidden: { opacity: 0 },
});

/** An icon with its label, which television sets show only with the focus. */
export function FooterButton({
  iconName,
  styles,
  activeOpacity = 0.2,
  disabled = false,
  focused = false,
  interactable = true,
  testID,
  children,
  ...handlers
}: FooterButtonProps) {
  if (disabled) return null;
  const style = [sheet.button, styles?.button];
  const content = (
    <>
      <View style={[sheet.icon, focused && sheet.focusedIcon]}>
        <StyledIcon name={iconName} style={[sheet.size, styles?.icon]} />
      </View>
      <Text
        numberOfLines={1}
        style={[
          sheet.label,
          isFactorTv && sheet.tvLabel,
          isFactorTv && !focused && sheet.hidden,
          styles?.text,
        ]}
      >
        {children}
      </Text>
    </>
  );
  return interactable ? (
    <Interactable {...handlers} testID={testID} activeOpacity={activeOpacity} style={style}>
      {content}
    </Interactable>
  ) : (
    <View testID={testID} style={style}>
      {content}
    </View>
  );
}

FooterButton.displayName = 'FooterButton';

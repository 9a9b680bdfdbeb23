/*
 * Turns the shared text field into a password field governed by one visibility state. That state
 * starts from `showPassword`, follows later changes of it and is flipped by the eye; the hiding of
 * the text, the icon and the checked state of the switch all derive from it. Without the eye, only
 * the caller can change it.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Icon } from '../icon/Icon';
import { getIconLabel } from '../icon/iconLabels';
import { PressArea } from '../pressArea/PressArea';
import { TextField } from './TextField';
import { useFollowingState } from './useFollowingState';

/**
 * The two omitted props are set by the component itself, so the types refuse them from callers.
 */
interface PasswordInputProps extends Omit<TextInputProps, 'secureTextEntry' | 'autoCapitalize'> {
  /** The eye that shows and hides the text. */
  showSecureIcon?: boolean;
  showPassword?: boolean;
  /** Called with the new visibility. */
  onSecureIconPress?: (isVisible: boolean) => void;
  setRef?: Ref<ComponentRef<typeof TextInput>>;
}

const EXTRA_PRESS_AREA = 10;

const styles = StyleSheet.create({
  wrapper: { alignSelf: 'stretch', marginBottom: 14 },
  besideEye: { paddingRight: 62 },
  eyeHolder: {
    position: 'absolute',
    right: 20,
    width: 30,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  eye: { width: 30, height: 30 },
});

export function PasswordInput({
  style,
  showSecureIcon = true,
  showPassword = false,
  onSecureIconPress,
  setRef,
  ...rest
}: PasswordInputProps) {
  // If the eye has shown the text while `showPassword` was false, a change of the prop to true and
  // back to false hides it again, since each change restarts the state.
  const [isVisible, setVisible] = useFollowingState(showPassword);

  // Reports the visibility after the press. A change that comes through `showPassword` is not
  // reported.
  function toggle() {
    setVisible(!isVisible);
    onSecureIconPress?.(!isVisible);
  }
  // `rest` is spread before the fixed props, so a `secureTextEntry` that slips past the types is
  // overridden.
  return (
    <View style={styles.wrapper}>
      <TextField
        {...rest}
        ref={setRef}
        secureTextEntry={!isVisible}
        autoCapitalize="none"
        style={[showSecureIcon && styles.besideEye, style]}
      />
      {showSecureIcon ? (
        <View style={styles.eyeHolder}>
          <PressArea
            accessibilityRole="switch"
            aria-checked={isVisible}
            accessibilityLabel={getIconLabel('password_visible')}
            onPress={toggle}
            hitSlop={EXTRA_PRESS_AREA}
            testID="password_eye_icon"
          >
            <Icon
              name={isVisible ? 'password_visible' : 'password_invisible'}
              tintColor={Theme.lightThemeTextColor}
              style={styles.eye}
            />
          </PressArea>
        </View>
      ) : null}
    </View>
  );
}

/*
 * The sign-in form: it keeps the typed name and password, and leaves the request, its message and
 * its busy state to `useSignIn`. The button and the enter key of the password field both end in
 * `submit`. Success is not handled here, since the hook moves the app on to its start-up page; a
 * suspended account opens a page on top of this one. Closing, the trial offer and the forgotten
 * password are the other ways out.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Keyboard, Text, type TextInput, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { globalStyles } from '@/base/theme';
import { t } from '@/base/translations';
import type { ModalRoutes } from '@/models/routes';
import { FormField, FormMessage, FormScroll, submitOnEnter } from '@/shared/form';
import { leavePage } from '@/shared/pages';
import { ActivityIndicator, Button, Hr, Link, ModalHeader, PasswordInput } from '@/ui';
import { signInStyle, loginPageStyles as styles, trialStyle } from './loginPageStyles';
import { RememberPassword } from './RememberPassword';
import { useSignIn } from './useSignIn';

/**
 * Read once when the module loads. Without the trial, its button is left out and the remaining one
 * gets its own margins.
 */
const hasTrial = !APP_CONSTANTS.HIDE_REGISTRATION_BUTTON;

export function LoginPage() {
  const navigation = useNavigation();
  // Params are missing when the page is opened by name alone, and the empty object keeps the
  // destructuring from throwing.
  const { onLoginSuccessCallback, onClose } = (useRoute().params ?? {}) as NonNullable<
    ModalRoutes['Login']
  >;
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  // Lets the enter key of the name field move the focus on to the password.
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);
  // `outdating` has to wrap both setters below, so that typing in either field passes through the
  // request hook that also supplies `isOutdated` for the message.
  const { message, isOutdated, outdating, isBusy, signIn } = useSignIn({
    onSuccess: onLoginSuccessCallback,
    // This page stays below in the stack, so going back from there returns to the form with its
    // fields still filled.
    onSuspended: () => navigation.navigate('SuspendScene'),
  });
  // Made anew on each render, so it sends the latest values of both fields.
  const submit = () => void signIn(username, password);

  // The effect does nothing on mount; its cleanup puts the keyboard away whichever way the page is
  // left.
  useEffect(() => () => Keyboard.dismiss(), []);

  function close() {
    // Runs only when the viewer closes the page from the header, not after a sign-in, and before
    // the navigation changes.
    onClose?.();
    leavePage(navigation);
  }
  // On a phone without a message, the column has a bottom margin of 100, which lifts the centred
  // form by 50. A message takes that margin away. The spinner lies outside the scrolling part so
  // that it covers the whole screen.
  return (
    <View style={styles.screen}>
      <ModalHeader onPress={close} />
      <FormScroll contentContainerStyle={styles.content}>
        <View style={[styles.column, !message && styles.raised]}>
          <Text accessibilityRole="header" style={globalStyles.title}>
            {t('COMMON.LOGIN')}
          </Text>
          <Hr style={styles.rule} />
          {message ? (
            <FormMessage message={message} isOutdated={isOutdated} style={styles.message} />
          ) : null}
          <FormField
            placeholder={t('COMMON.USERNAME')}
            value={username}
            onChangeText={outdating(setUsername)}
            autoComplete="username"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordField.current?.focus()}
            testID="username_input"
          />
          <PasswordInput
            setRef={passwordField}
            placeholder={t('COMMON.PASSWORD')}
            value={password}
            onChangeText={outdating(setPassword)}
            autoComplete="current-password"
            returnKeyType="done"
            onSubmitEditing={submitOnEnter(submit)}
            testID="password_input"
          />
          <RememberPassword />
          <View style={[styles.buttons, !hasTrial && styles.singleButton]}>
            <Button
              title={t('COMMON.LOGIN')}
              onPress={submit}
              style={signInStyle}
              testID="login_button"
            />
            {hasTrial ? (
              <Button
                isSecondary
                title={t('COMMON.START_FREE_TRIAL_BUTTON_MOBILES')}
                onPress={() => navigation.navigate('InfoScene')}
                style={trialStyle}
                testID="register_button"
              />
            ) : null}
          </View>
          <Link
            label={t('LOGIN.FORGOTTEN_PASSWORD')}
            onPress={() => navigation.navigate('PasswordManagement', { initialRoute: 'sendCode' })}
            testID="forgotten_password"
          />
        </View>
      </FormScroll>
      {isBusy ? <ActivityIndicator isOverlay modal testID="login_spinner" /> : null}
    </View>
  );
}

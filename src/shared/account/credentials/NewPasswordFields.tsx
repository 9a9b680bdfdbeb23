/*
 * Draws two inputs for a new password and the text with its requirements. The caller owns the
 * values, checks them and submits; only the visibility is kept here. The "next" key moves from the
 * first input to the second, where the "done" key leads to `onSubmit`.
 */
import {
  type ComponentRef,
  type Dispatch,
  type Ref,
  type SetStateAction,
  useRef,
  useState,
} from 'react';
import type { TextInput } from 'react-native';
import { t } from '@/base/translations';
import { PasswordInput } from '@/ui';
import { FormText } from '../../form/FormPage';
import { submitOnEnter } from '../../form/submitOnEnter';

export interface TypedPassword {
  password: string;
  repeated: string;
}

/**
 * Can be shared as a starting value, because each change spreads it into a new object and does not
 * write to it.
 */
export const NOTHING_TYPED: TypedPassword = { password: '', repeated: '' };

/**
 * The test IDs are built from these stems: `new_password` gives `new_password_input` and
 * `new_password_confirm_input`.
 */
const FACES = {
  /** The only password on its page. */
  alone: {
    password: 'COMMON.PASSWORD',
    repeated: 'COMMON.PASSWORD_AGAIN',
    testID: 'password',
    hasSecondEye: false,
  },
  besideCurrent: {
    password: 'COMMON.NEW_PASSWORD',
    repeated: 'COMMON.NEW_PASSWORD_AGAIN',
    testID: 'new_password',
    hasSecondEye: true,
  },
};

interface NewPasswordFieldsProps {
  face: keyof typeof FACES;
  typed: TypedPassword;
  /**
   * Has to accept an updater function: each input replaces its own half on top of the latest
   * value, so neither overwrites what was typed in the other.
   */
  onType: Dispatch<SetStateAction<TypedPassword>>;
  onSubmit: () => void;
  firstField?: Ref<ComponentRef<typeof TextInput>>;
}

/** A new password, typed twice, and what it must be like. */
export function NewPasswordFields({
  face,
  typed,
  onType,
  onSubmit,
  firstField,
}: NewPasswordFieldsProps) {
  // What remains in `labels` are the translation keys, not the typed passwords, although the names
  // are the same.
  const { testID, hasSecondEye, ...labels } = FACES[face];
  // Set by the eye of the first input and handed to the second. With the `alone` face, which gives
  // the second input no eye, this is how it follows the first.
  const [isVisible, setVisible] = useState(false);
  const repeatedField = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <>
      <PasswordInput
        setRef={firstField}
        placeholder={t(labels.password)}
        value={typed.password}
        onChangeText={(password) => onType((before) => ({ ...before, password }))}
        onSecureIconPress={setVisible}
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => repeatedField.current?.focus()}
        testID={`${testID}_input`}
      />
      <PasswordInput
        setRef={repeatedField}
        placeholder={t(labels.repeated)}
        value={typed.repeated}
        onChangeText={(repeated) => onType((before) => ({ ...before, repeated }))}
        showPassword={isVisible}
        showSecureIcon={hasSecondEye}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={submitOnEnter(onSubmit)}
        testID={`${testID}_confirm_input`}
      />
      <FormText>{t('SETTINGS.PASSWORD_REQUISITES')}</FormText>
    </>
  );
}

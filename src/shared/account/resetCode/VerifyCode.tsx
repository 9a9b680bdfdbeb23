/*
 * Draws the page where a code is typed, for the password reset and the PIN reset alike. It holds
 * only the text; checking it, and the message that comes of that, belong to the component around
 * it, which gets the code through `onSubmitted`.
 */
import { useState } from 'react';
import { t } from '@/base/translations';
import { FormButtons, Link } from '@/ui';
import { FormField } from '../../form/FormField';
import { FormPage, FormText } from '../../form/FormPage';
import type { useRequest } from '../../form/useRequest';

interface VerifyCodeProps {
  onSubmitted: (code: string) => void;
  onGetHelp: () => void;
  errorMessage?: string;
  isOutdated: boolean;
  outdating: ReturnType<typeof useRequest>['outdating'];
  isBusy?: boolean;
}

/** Takes any text: only the middleware knows what a code looks like. */
export function VerifyCode({
  onSubmitted,
  onGetHelp,
  errorMessage,
  isOutdated,
  outdating,
  isBusy,
}: VerifyCodeProps) {
  const [code, setCode] = useState('');
  // Passes the text on as typed, spaces included, for both the button and the keyboard's done key.
  const submit = () => onSubmitted(code);
  return (
    <FormPage
      title={t('COMMON.ENTER_CODE')}
      message={errorMessage}
      isOutdated={isOutdated}
      isBusy={isBusy}
    >
      <FormText>{t('COMMON.ENTER_CODE_MSG')}</FormText>
      <FormField
        placeholder={t('COMMON.VERIFICATION_CODE')}
        value={code}
        onChangeText={outdating(setCode)}
        autoComplete="one-time-code"
        returnKeyType="done"
        onSubmitEditing={submit}
        testID="code_input"
      />
      <FormButtons buttons={[{ title: t('COMMON.CONFIRM'), onPress: submit }]} />
      <Link label={t('VERIFY_CODE.GET_HELP')} onPress={() => onGetHelp()} />
    </FormPage>
  );
}

/*
 * Lays out the page on which a code is asked for, with no state or requests of its own: the
 * password and PIN pages pass in the wording, the message and the handler.
 */
import type { ReactNode } from 'react';
import { t } from '@/base/translations';
import { FormButtons } from '@/ui';
import { FormPage, FormText } from '../../form/FormPage';

interface SendCodeProps {
  title: string;
  description: string;
  onGetVerificationCode: () => void;
  errorMessage?: string;
  isOutdated?: boolean;
  isBusy?: boolean;
  buttonDisabled?: boolean;
  /**
   * Drawn between the description and the button; the password page puts its name field here.
   */
  children?: ReactNode;
}

export const SendCode = ({
  title,
  description,
  onGetVerificationCode,
  errorMessage,
  isOutdated,
  isBusy,
  buttonDisabled,
  children,
}: SendCodeProps) => (
  <FormPage title={title} message={errorMessage} isOutdated={isOutdated} isBusy={isBusy}>
    <FormText>{description}</FormText>
    {children}
    <FormButtons
      buttons={[
        {
          title: t('COMMON.GET_VERIFICATION_CODE'),
          onPress: onGetVerificationCode,
          isDisabled: buttonDisabled,
          testID: 'send_code',
        },
      ]}
    />
  </FormPage>
);

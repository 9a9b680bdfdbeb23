/*
 * Wraps the forms for a new password and a new username so that each can stand beside the menu.
 * Both switch between the form and a success page by one local flag, without navigating.
 */
import { useState } from 'react';
import { t } from '@/base/translations';
import { ChangePassword, NewUsername, SuccessPage } from '@/shared/account';
import { FormScreen } from '@/shared/form';

// Beside the menu the forms need no title and no way out. Phones open them as a screen of their own.

export function ChangePasswordPages() {
  // Continue clears the flag, which mounts the form anew, ready for another change.
  const [isSaved, setSaved] = useState(false);
  return (
    <FormScreen>
      {isSaved ? (
        <SuccessPage
          message={t('COMMON.PASSWORD_SET_SUCCESS')}
          buttonTitle={t('COMMON.CONTINUE')}
          onContinue={() => setSaved(false)}
        />
      ) : (
        <ChangePassword displayHeader={false} onSaved={() => setSaved(true)} />
      )}
    </FormScreen>
  );
}

export function ChangeUsernamePages() {
  // Separate from the password's flag, so saving one never shows success for the other.
  const [isSaved, setSaved] = useState(false);
  return (
    <FormScreen>
      {isSaved ? (
        <SuccessPage
          message={t('SETTINGS.SAVE_USERNAME_CONFIRM_TXT')}
          buttonTitle={t('COMMON.OK')}
          onContinue={() => setSaved(false)}
        />
      ) : (
        <NewUsername displayHeader={false} onSaved={() => setSaved(true)} />
      )}
    </FormScreen>
  );
}

/*
 * Maps each page name of the credential flow to a function that draws it and wires its controls.
 * Pages don't know what follows them: they call the actions they are given, and the screen that
 * owns the flow changes its current page and keeps the data handed over. Three ways run through
 * the table: resetting a forgotten password, changing one credential, and the name followed by the
 * password.
 */
import type { ReactNode } from 'react';
import { t } from '@/base/translations';
import {
  ChangePassword,
  CodeSent,
  GetHelp,
  NewUsername,
  RESET_TYPE,
  type ResetAction,
  type ResetCodeData,
  SendCodePassword,
  SuccessPage,
  VerifyCodePassword,
} from '@/shared/account';
import { ChangeCredentials } from './ChangeCredentials';
import { ChangeUsernameQuestion } from './ChangeUsernameQuestion';
import { NewPassword } from './NewPassword';

/**
 * The table is a Record over these names, so the compiler demands an entry for each name added
 * here and refuses a target that isn't listed.
 */
type CredentialPage =
  | 'sendCode'
  | 'codeSent'
  | 'verifyCode'
  | 'getHelp'
  | 'newPassword'
  | 'passwordSuccess'
  | 'changePassword'
  | 'changeUsername'
  | 'usernameSuccessNoContinue'
  | 'changeUsernameQuestion'
  | 'changeCredentials'
  | 'newUsername'
  | 'usernameSuccess';

export interface Flow {
  /** What the pages before this one handed over. */
  data: ResetCodeData;
  /** Gives the action that leads to a page. */
  to: (page: CredentialPage) => ResetAction;
  close: () => void;
}

const passwordSuccess = ({ close }: Flow) => (
  <SuccessPage
    message={t('COMMON.PASSWORD_SET_SUCCESS')}
    buttonTitle={t('COMMON.CONTINUE')}
    onContinue={close}
  />
);

/** Every page of the flow, with where each of its controls leads. */
const PAGES: Record<CredentialPage, (flow: Flow) => ReactNode> = {
  // Calling to only builds the action; the page changes when that action is called.
  sendCode: ({ to }) => <SendCodePassword onSubmitted={to('codeSent')} />,
  codeSent: ({ to }) => <CodeSent title={t('COMMON.IFORGOT_PASSWORD')} onOk={to('verifyCode')} />,
  verifyCode: ({ data, to }) => (
    <VerifyCodePassword data={data} onSubmitted={to('newPassword')} onGetHelp={to('getHelp')} />
  ),
  getHelp: ({ data, to }) => (
    <GetHelp type={RESET_TYPE.PASSWORD} data={data} onSendAgain={to('verifyCode')} />
  ),
  // NewPassword calls onSaved without an argument, so the collected data stays as it was.
  newPassword: ({ data, to }) => <NewPassword data={data} onSaved={to('passwordSuccess')} />,
  passwordSuccess,

  changePassword: ({ to, close }) => (
    <ChangePassword onSaved={to('passwordSuccess')} onCancel={close} />
  ),

  changeUsername: ({ to, close }) => (
    <NewUsername onSaved={to('usernameSuccessNoContinue')} onCancel={close} />
  ),
  usernameSuccessNoContinue: ({ close }) => (
    <SuccessPage
      message={t('SETTINGS.SAVE_USERNAME_CONFIRM_TXT')}
      buttonTitle={t('COMMON.OK')}
      onContinue={close}
    />
  ),

  // Demanded by the operator: first a name, then a password.
  changeUsernameQuestion: ({ to, close }) => (
    <ChangeUsernameQuestion onSubmitted={to('newUsername')} onCancel={close} />
  ),
  // Joins the same way as the question above: newUsername, usernameSuccess, changePassword,
  // passwordSuccess.
  changeCredentials: ({ to, close }) => (
    <ChangeCredentials onChange={to('newUsername')} onCancel={close} />
  ),
  // The same form as changeUsername, under its own name because the success page after it goes on
  // to the password instead of closing.
  newUsername: ({ to, close }) => <NewUsername onSaved={to('usernameSuccess')} onCancel={close} />,
  usernameSuccess: ({ to }) => (
    <SuccessPage
      message={t('SETTINGS.SAVE_USERNAME_CONFIRM_TXT')}
      buttonTitle={t('COMMON.CONTINUE')}
      onContinue={to('changePassword')}
    />
  ),
};

/** Routes are opened by text, so the name may be none of ours: then nothing is drawn. */
export function drawPage(page: string | undefined, flow: Flow): ReactNode {
  // Only the table's own keys count. A plain lookup would also find inherited names such as
  // toString and call them as a page.
  return page && Object.hasOwn(PAGES, page) ? PAGES[page as CredentialPage](flow) : null;
}

/*
 * Asks for another code. For a password it repeats the reset request under the name kept in
 * `data`, then goes on with that name; for any other type it sends nothing and goes on at once.
 */
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { FormButtons } from '@/ui';
import { FormPage, FormText } from '../../form/FormPage';
import { useRequest } from '../../form/useRequest';
import { RESET_TYPE, type ResetAction, type ResetCodeData, type ResetType } from './types';

interface GetHelpProps {
  type: ResetType;
  data?: ResetCodeData;
  onSendAgain: ResetAction;
}

/** For a viewer whose code hasn't come. A new PIN code is asked for on the page this leads to. */
export function GetHelp({ type, data, onSendAgain }: GetHelpProps) {
  const appManager = useStore((store) => store.appManager);
  const { message, isBusy, send } = useRequest();

  function sendAgain() {
    if (type !== RESET_TYPE.PASSWORD) {
      // Given no record, so the kept one stays as it is.
      onSendAgain();
      return;
    }
    void send(async () => {
      const loginOrNickname = data?.loginOrNickname ?? '';
      await appManager.getApi().resetPassword({ loginOrNickname });
      // Reached only after the request has succeeded: a failure throws past this line and ends up
      // in `message`.
      onSendAgain({ loginOrNickname });
    });
  }
  return (
    <FormPage title={t('COMMON.GET_HELP')} message={message} isBusy={isBusy}>
      <FormText>{t('VERIFY_CODE.GET_HELP_MSG')}</FormText>
      <FormButtons buttons={[{ title: t('VERIFY_CODE.SEND_AGAIN'), onPress: sendAgain }]} />
    </FormPage>
  );
}

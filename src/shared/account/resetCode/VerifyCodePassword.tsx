/*
 * Checks a password reset code with the middleware under the name kept in `data`. An accepted code
 * goes on together with that name; a refused one keeps the viewer here.
 */
import { useStore } from '@/state/store';
import { useRequest } from '../../form/useRequest';
import type { ResetAction, ResetCodeData } from './types';
import { VerifyCode } from './VerifyCode';

interface VerifyCodePasswordProps {
  data: ResetCodeData;
  onSubmitted: ResetAction;
  onGetHelp: () => void;
}

export function VerifyCodePassword({ data, onSubmitted, onGetHelp }: VerifyCodePasswordProps) {
  const appManager = useStore((store) => store.appManager);
  const { message, isOutdated, outdating, isBusy, send } = useRequest();

  const check = (code: string) =>
    send(async () => {
      const { loginOrNickname = '' } = data;
      await appManager.getApi().checkPasswordResetHash({ loginOrNickname, code });
      // Both go into one record because it replaces the kept one: a name left out here would be
      // lost.
      onSubmitted({ code, loginOrNickname });
    });
  return (
    <VerifyCode
      errorMessage={message}
      isOutdated={isOutdated}
      outdating={outdating}
      isBusy={isBusy}
      onSubmitted={(code) => void check(code)}
      onGetHelp={onGetHelp}
    />
  );
}

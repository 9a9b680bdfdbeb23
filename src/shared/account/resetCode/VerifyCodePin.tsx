/*
 * Checks a PIN reset code with the middleware. The check runs inside `send`, so the code goes on
 * only after the request has succeeded.
 */
import { useStore } from '@/state/store';
import { useRequest } from '../../form/useRequest';
import type { ResetAction, ResetCodeData } from './types';
import { VerifyCode } from './VerifyCode';

interface VerifyCodePinProps {
  data: ResetCodeData;
  onSubmitted: ResetAction;
  onGetHelp: () => void;
}

export function VerifyCodePin({ data, onSubmitted, onGetHelp }: VerifyCodePinProps) {
  const appManager = useStore((store) => store.appManager);
  const { message, isOutdated, outdating, send } = useRequest();

  const check = (code: string) =>
    send(async () => {
      // A record without a type counts as the parental PIN, the only value that the type allows.
      const { type = 'PARENTAL' } = data;
      await appManager.getApi().checkPinResetCode({ type, code });
      onSubmitted({ type, code });
    });
  return (
    <VerifyCode
      errorMessage={message}
      isOutdated={isOutdated}
      outdating={outdating}
      onSubmitted={(code) => void check(code)}
      onGetHelp={onGetHelp}
    />
  );
}

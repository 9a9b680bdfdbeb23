import { useMutation } from '@tanstack/react-query';
import { useUserData } from '../../../clients/dataClients';
import { reportFailure } from '../../../runtime/reportFailure';
import { pinTries } from './pinTries';

interface PinAnswer {
  isPinCodeValid: boolean;
}

/** Not called once the dialog is gone. */
interface AnswerHandlers {
  onSuccess?: (answer: PinAnswer) => void;
  onError?: () => void;
}

/** Has the back end check a PIN. */
export function useValidatePinQuery() {
  const client = useUserData();
  const { mutate, data, isPending } = useMutation({
    // Offline it fails at once. It would wait otherwise, and be sent long after the dialog has gone.
    networkMode: 'always',
    mutationFn: async (pin: string) => client.validatePin(pin),
    // Here and not in the dialog, which may be closed before the answer.
    onSuccess: ({ isPinCodeValid }) => {
      if (isPinCodeValid) pinTries.clear();
      else pinTries.countWrong();
    },
    // The failure itself may hold the request, and with it the PIN.
    onError: ({ name }) => reportFailure(new Error(`The PIN could not be checked: ${name}`)),
    gcTime: 0,
  });
  return {
    isPinCodeValid: data?.isPinCodeValid === true,
    isLoading: isPending,
    validatePinCode: (pin: string, handlers?: AnswerHandlers) => mutate(pin, handlers),
  };
}

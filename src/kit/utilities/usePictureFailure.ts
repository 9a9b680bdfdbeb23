import { useState } from 'react';
import { isOffline, whenOnline } from '@/base/device';

/**
 * Remembers that a picture could not be loaded. What failed without a network gets another try with
 * the next one, for which neither browsers nor iPhones care: draw it with `tries` as its key.
 */
export function usePictureFailure(address: unknown) {
  // Kept with the address, so that a reused tile starts afresh with its next picture.
  const [failedAddress, setFailedAddress] = useState<unknown>();
  const [tries, setTries] = useState(0);
  const fail = async () => {
    setFailedAddress(address);
    if (!(await isOffline())) return;
    await whenOnline();
    setFailedAddress(undefined);
    setTries((before) => before + 1);
  };
  return {
    hasFailed: address !== undefined && failedAddress === address,
    tries,
    onError: () => void fail(),
  };
}

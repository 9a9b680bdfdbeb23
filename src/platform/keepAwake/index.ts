import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './types';

/** Android forgets the lock with the activity that had it, but then takes the next one for set. */
const renew = () => Promise.all([deactivateKeepAwake(), activateKeepAwakeAsync()]);

function report(error: unknown) {
  console.warn('The screen lock could not be changed', error);
}

export const keepAwake: KeepAwake = {
  activate: () => {
    renew().catch(report);
  },
  deactivate: () => {
    deactivateKeepAwake().catch(report);
  },
};

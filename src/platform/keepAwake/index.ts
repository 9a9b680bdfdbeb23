import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwake } from './types';

function report(error: unknown) {
  console.warn('The screen lock could not be changed', error);
}

export const keepAwake: KeepAwake = {
  activate: () => {
    activateKeepAwakeAsync().catch(report);
  },
  deactivate: () => {
    deactivateKeepAwake().catch(report);
  },
};

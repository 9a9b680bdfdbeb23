import { AppState } from 'react-native';
import type { AppStateName, AppStateService } from './types';

function nameOf(status: string | null | undefined): AppStateName {
  return status === 'background' || status === 'inactive' ? status : 'active';
}

export const appState: AppStateService = {
  getCurrent: () => nameOf(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(nameOf(status)));
    return () => subscription.remove();
  },
};

import { standIns } from '../face';
import type { AppStateName, AppStateService } from './types';

const getVisibility = (): AppStateName => (document.hidden ? 'background' : 'active');

export const appState: AppStateService = standIns?.appState ?? {
  getCurrent: getVisibility,
  subscribe(listener) {
    const report = () => listener(getVisibility());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
};

export { AppManager, appManager, type ErrorHandler } from './appManager';
export { type AppNavigation, goToSection, pushPage, replacePage } from './appNavigation';
export {
  type AppEvent,
  LogBehavioralEvent,
  type LogEvent,
  startAppStateLogger,
} from './behavioralLogs';
export { NavigationService } from './navigationService';
export { hasRelevantPackage, isUserFreemium } from './packageChecks';
export type { DeviceInitParams, LoggedUserObject, UserData } from './types';
export { getUserId } from './userId';

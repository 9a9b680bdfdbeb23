export { AppManager, appManager, type ErrorHandler } from './appManager';
export {
  type AppEvent,
  LogBehavioralEvent,
  type LogEvent,
  startAppStateLogger,
} from './behavioralLogs';
export { type AppNavigation, NavigationService } from './navigationService';
export { hasRelevantPackage, isUserFreemium } from './packageChecks';
export type {
  DeviceInitParams,
  InitializeResult,
  LoggedUserObject,
  StoredUserInfo,
  UserData,
} from './types';
export { getUserId } from './userId';

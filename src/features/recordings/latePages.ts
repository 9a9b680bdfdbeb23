export { Downloads } from './downloads/Downloads';
export { Recordings } from './landing/Recordings';
export { TabsNavigator, TabsNavigatorWithIPTV } from './RecordingsTabs';

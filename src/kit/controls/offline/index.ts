export { NetInfoContext, NetInfoProvider, useIsOnline } from './NetInfoProvider';
export { OfflineModal } from './OfflineModal';

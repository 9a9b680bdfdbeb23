export { consentHeader } from './consentHeader';
export type { FeaturePages, SectionPage } from './featurePages';
export { latePages, loadLatePages } from './latePages';
export { leavePage } from './leavePage';
export { PageBoundary } from './PageBoundary';
export { useIsShown } from './useIsShown';
export { usePageModal } from './usePageModal';
export { usePushPage } from './usePushPage';
export { useReturnToTop } from './useReturnToTop';

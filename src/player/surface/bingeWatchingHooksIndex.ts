export { useBingeWatchingOverlay } from '../fullOverlay/bingeWatching/useBingeWatchingOverlay';

export {
  BingeWatchingContainer,
  BingeWatchingOverlay,
} from '../fullOverlay/bingeWatching/BingeWatchingOverlay';
export { PlayerControls } from '../fullOverlay/centre/PlayerControls';
export { PlayerFooter } from '../fullOverlay/footer/PlayerFooter';
export { PlayerHeader } from '../fullOverlay/header/PlayerHeader';
export { Metadata } from '../fullOverlay/metadata/Metadata';
export { AdCountdownContainer } from '../fullOverlay/shell/boxes';
export { Background, PermanentFooter } from '../fullOverlay/shell/layers';

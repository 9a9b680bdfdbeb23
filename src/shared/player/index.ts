export { leavePlayerFor } from './leavePlayer';
export {
  type PanelIcon,
  type PlayerModalType,
  type PlayerPanel,
  type PlayerPanelProps,
  type PlayerPanels,
  PlayerPanelsContext,
  playerModalsEnum,
} from './panels';
export {
  type OpenOptions,
  type OpenPlayer,
  openPlayer,
  type PlayRequest,
  useOpenPlayer,
} from './useOpenPlayer';

export { leavePlayerFor } from './leavePlayer';
export {
  type PlayerModalType,
  type PlayerPanel,
  type PlayerPanelProps,
  type PlayerPanels,
  PlayerPanelsContext,
  playerModalsEnum,
} from './panels';
export { openPlayer, type PlayRequest, useOpenPlayer } from './useOpenPlayer';

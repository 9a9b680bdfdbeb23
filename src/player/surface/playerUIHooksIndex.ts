export { getChannelProgress, getChannelSchedule } from '../fullOverlay/channelTimes';
export { useEventsManager } from '../hooks/useEventsManager';

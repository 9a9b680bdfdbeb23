export { getAudioLabel, getTrackLabel } from '../fullOverlay/settings/trackLabels';
export { useAdsData } from '../hooks/useAdsData';
export { useAutoUpdate } from '../hooks/useAutoUpdate';
export { useDebouncedCallback, useDebouncedValue } from '../hooks/useDebounce';
export { useEventListener } from '../hooks/useEventListener';
export { usePlayerTimes } from '../hooks/usePlayerTimes';
export { usePrevious } from '../hooks/usePrevious';

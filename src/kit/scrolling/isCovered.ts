import type { NativeScrollEvent } from 'react-native';

/**
 * Browsers tell the end of a scroll a moment late. Where another page covers the scrolled one by
 * then, it has neither size nor position, and what it shows has to stay.
 */
export const isCovered = ({ layoutMeasurement }: Partial<NativeScrollEvent>): boolean =>
  layoutMeasurement?.height === 0 && layoutMeasurement.width === 0;

import { useWindowDimensions } from 'react-native';

const NARROW = 600;

/** A phone held upright. */
export const useIsNarrow = (): boolean => useWindowDimensions().width < NARROW;

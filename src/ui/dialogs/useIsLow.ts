import { useWindowDimensions } from 'react-native';

const LOW_HEIGHT = 480;

/** A phone held sideways: what otherwise lies one above the other has its place side by side. */
export function useIsLow(): boolean {
  const { width, height } = useWindowDimensions();
  return height < LOW_HEIGHT && width > height;
}

import type { TextStyle, ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

/** For rows that keep their order in every language. Browsers have it under the name that texts use. */
export const leftToRight: ViewStyle & TextStyle = isWebBased
  ? { writingDirection: 'ltr' }
  : { direction: 'ltr' };

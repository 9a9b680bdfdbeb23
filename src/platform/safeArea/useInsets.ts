import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { type Insets, NO_INSETS } from './types';

/** What the system covers here. None below a header or inside a `SafeArea`, which made room for it. */
export const useInsets = (): Insets => use(SafeAreaInsetsContext) ?? NO_INSETS;

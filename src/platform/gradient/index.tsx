/*
 * Passes its props unchanged to the gradient of `expo-linear-gradient`.
 */
import { LinearGradient as PackageGradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from './types';

export const LinearGradient = (props: LinearGradientProps) => <PackageGradient {...props} />;

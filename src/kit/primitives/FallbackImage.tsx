import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/platform/gradient';
import { overridable } from '../runtime/overridable';
import type { KitTheme } from '../theme/kitTheme';
import { readTheme } from '../theme/readTheme';
import { useTheme } from '../theme/ThemeContext';

export type FallbackPicture = (theme: KitTheme | undefined) => ReactNode;

interface FallbackImageProps {
  fallbackImage: FallbackPicture;
  /** The picture's box has a gradient of its own: only darken it towards the lower edge. */
  hasGradientAlready?: boolean;
}

const SHADE = ['rgba(0,0,0,0.7)', 'rgba(0,0,0,0)'] as const;
const BOTTOM = { x: 0, y: 1 };
const TOP = { x: 0, y: 0 };

const styles = StyleSheet.create({
  container: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});

export const getFallbackImageStyles = () => styles;

function FallbackImage({ fallbackImage, hasGradientAlready = false }: FallbackImageProps) {
  const { theme } = useTheme();
  const colors = hasGradientAlready
    ? SHADE
    : (readTheme(theme).color.gradient2.colors as [string, string]);
  return (
    <LinearGradient colors={colors} start={BOTTOM} end={TOP} style={styles.container}>
      {fallbackImage(theme)}
    </LinearGradient>
  );
}

export const View = overridable(FallbackImage, 'FallbackImage');
export default View;

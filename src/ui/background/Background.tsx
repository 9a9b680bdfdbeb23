import { createContext, type ReactNode, use } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEFAULT_BACKGROUND } from '@/base/constants/images';
import { useAppTheme } from '@/base/theme';

export interface BackgroundProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Address of a picture in place of the theme's. */
  customImage?: string | null;
}

const styles = StyleSheet.create({
  shared: { flex: 1 },
  background: { flex: 1, height: '100%', backgroundColor: '#111111' },
});

/**
 * True around pages that stand on another page's picture: a second one would show its edges. Dialogs
 * that such a page opens have nothing behind them and set it back.
 */
export const SharedBackgroundContext = createContext(false);

/** The picture behind a whole page. */
export function Background({ children, style, customImage }: BackgroundProps) {
  // Without a provider the value is the bare theme, which has no picture.
  const { theme } = useAppTheme();
  const isShared = use(SharedBackgroundContext);
  if (isShared) return <View style={[styles.shared, style]}>{children}</View>;
  const address = customImage || theme?.backgroundImageUri;
  return (
    <ImageBackground
      source={address ? { uri: address } : DEFAULT_BACKGROUND}
      style={[styles.background, style]}
    >
      {children}
    </ImageBackground>
  );
}

/*
 * Holds what the gallery's sample modules share: the shape of a section, a long text, a picture
 * and the frames that lay samples out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';

export interface GallerySection {
  title: string;
  /** Further words that the gallery's search finds it by. */
  keywords?: string;
  /**
   * Being a function, it lets the section lists be built at import without creating elements.
   */
  render: () => ReactNode;
}

export const LONG_TEXT = 'Najneobyčajnejšie dobrodružstvá nezabudnuteľných priateľov';

/**
 * The picture is inlined and needs no network. btoa throws on characters above U+00FF, so the
 * markup must stay within Latin-1.
 */
export const PICTURE = `data:image/svg+xml;base64,${btoa(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 90" preserveAspectRatio="xMidYMid slice"><rect width="160" height="90" fill="#1b4965"/><circle cx="112" cy="30" r="14" fill="#f6bd60"/><path d="M0 90 55 35l40 40 20-18 45 33z" fill="#5fa8d3"/></svg>',
)}`;

/**
 * Screen applies wideScreen after screen, so the wide size replaces the normal one while border
 * and clipping remain.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: Theme.BU },
  column: { gap: Theme.BU, maxWidth: 500 },
  screen: {
    width: 340,
    height: 560,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Theme.secondaryButtonBorderColor,
  },
  wideScreen: { width: 680, height: 380 },
});

interface FrameProps {
  children: ReactNode;
}

export const Row = ({ children }: FrameProps) => <View style={styles.row}>{children}</View>;

export const Column = ({ children }: FrameProps) => <View style={styles.column}>{children}</View>;

/** For what fills a whole screen. */
export const Screen = ({ children, isWide = false }: FrameProps & { isWide?: boolean }) => (
  <View style={[styles.screen, isWide && styles.wideScreen]}>{children}</View>
);

import { StyleSheet as PlatformStyleSheet } from 'react-native';
import { isEngineRnNext } from './flags';

export const StyleSheet = {
  /** The server-side engine can't take prepared sheets, so it gets the styles themselves. */
  create: <const Styles extends Parameters<typeof PlatformStyleSheet.create>[0]>(
    styles: Styles,
  ): Styles => (isEngineRnNext ? styles : (PlatformStyleSheet.create(styles) as Styles)),
};

/*
 * Draws an SVG from its address, filling a box that clips what overflows, or the caller's
 * fallback. It keeps no state: `onError` only reports, and the fallback appears once the caller
 * passes `hasFailed` as true.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { View } from './View';

interface SvgPictureProps {
  uri: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  hasFailed: boolean;
  renderFallback: () => ReactNode;
  onError: () => void;
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

export function SvgPicture({ uri, style, testID, hasFailed, renderFallback, onError }: SvgPictureProps) {
  return (
    <View style={[styles.box, style as StyleProp<ViewStyle>]} testID={testID}>
      {hasFailed ? renderFallback() : <SvgUri uri={uri} width="100%" height="100%" onError={onError} />}
    </View>
  );
}

import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { WebPictureProps } from './types';

/** Phones have no such element; their cached picture stands in and finds its size by itself. */
export const WebPicture = ({ source, fit, label, testID, onLoad, onError }: WebPictureProps) => (
  <Image
    source={source}
    contentFit={fit}
    accessibilityLabel={label}
    testID={testID}
    onLoad={onLoad}
    onError={onError}
    style={StyleSheet.absoluteFill}
  />
);

export const wasShown = (_source: string | number) => false;

import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

interface TilePictureProps {
  uri: string;
  /** A packaged picture in place of one that is missing or fails to load. */
  placeholder?: number;
}

const FADE_IN = 150;

/** Fills its box, which shows until the picture is there. */
export function TilePicture({ uri, placeholder }: TilePictureProps) {
  // Kept with the address, so that another picture gets its own try.
  const [failedUri, setFailedUri] = useState('');
  const isMissing = uri === failedUri;
  return (
    <Image
      source={isMissing ? placeholder : uri}
      onError={() => setFailedUri(uri)}
      contentFit="cover"
      cachePolicy="memory-disk"
      recyclingKey={uri}
      transition={FADE_IN}
      style={StyleSheet.absoluteFill}
    />
  );
}

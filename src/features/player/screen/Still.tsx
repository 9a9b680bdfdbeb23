import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerThumbnail } from '@/player/core';
import { getThumbnailBox } from '@/player/timeline/thumbnail/boxSize';
import { ThumbnailImage } from '@/player/timeline/thumbnail/ThumbnailImage';

const styles = StyleSheet.create({
  still: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

/** Stands for a picture whose engine had to go. */
export function Still({ picture }: { picture: PlayerThumbnail }) {
  const [space, setSpace] = useState({ width: 0, height: 0 });
  const { width, height } = getThumbnailBox(space, picture, undefined);
  return (
    <View style={styles.still} onLayout={({ nativeEvent }) => setSpace(nativeEvent.layout)}>
      {width > 0 ? (
        <ThumbnailImage activeThumbnail={picture} containerWidth={width} containerHeight={height} />
      ) : null}
    </View>
  );
}

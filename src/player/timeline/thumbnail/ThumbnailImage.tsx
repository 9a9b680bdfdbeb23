/*
 * Shows one tile of a larger image by scaling the whole image and shifting it behind a box that
 * clips the rest.
 */
import { Image } from 'expo-image';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { PlayerThumbnail } from '../../core/types';

interface ThumbnailImageProps {
  activeThumbnail: PlayerThumbnail;
  containerWidth: number;
  containerHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** Draws one picture out of an image that may hold many. */
export function ThumbnailImage({
  activeThumbnail,
  containerWidth,
  containerHeight,
  style,
}: ThumbnailImageProps) {
  const { url, x = 0, y = 0, imageWidth, imageHeight } = activeThumbnail;
  // A tile 160 wide in a box of 224 gives a scale of 1.4; with x at 320 in an image 1600 wide, the
  // image is drawn 2240 wide and moved left by 448. A missing or zero tile width falls back to the
  // whole image, then to a scale of 1.
  const scaleX = containerWidth / (activeThumbnail.width || imageWidth || containerWidth);
  const scaleY = containerHeight / (activeThumbnail.height || imageHeight || containerHeight);
  const box = { width: containerWidth, height: containerHeight, overflow: 'hidden' } as const;
  return (
    <View style={[style, box]}>
      <Image
        source={url}
        contentFit="fill"
        style={{
          position: 'absolute',
          left: -x * scaleX,
          top: -y * scaleY,
          width: imageWidth ? imageWidth * scaleX : containerWidth,
          height: imageHeight ? imageHeight * scaleY : containerHeight,
        }}
      />
    </View>
  );
}

import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { ImageSource } from '../../../primitives/imageUrl';
import type { KitTheme } from '../../../theme/kitTheme';
import type { TileContent } from '../packshotProps';
import type { PackshotSheet } from '../packshotStyles';
import type { PartRenderers } from './partTypes';

export interface BodyProps extends Omit<TileContent, 'item'>, PartRenderers {
  /** The progress as it is by now, for what is on air. */
  dynamicProgress?: number;
  /** Address of the picture. */
  image?: string;
  /** Stands in place of a picture that the viewer must not see yet. */
  obscuredImage?: ImageSource;
  orientation?: 'portrait' | 'landscape';
  /** Of the picture and its area. */
  imageStyles?: StyleProp<ImageStyle & ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  styles: PackshotSheet;
  theme: KitTheme | undefined;
  /** Stem of the test ids of the texts. */
  testId?: string;
}

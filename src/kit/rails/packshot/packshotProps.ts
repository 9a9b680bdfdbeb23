import type { ReactNode } from 'react';
import type { Asset } from '../../guards/asset';
import type { FallbackPicture } from '../../primitives/FallbackImage';
import type { ImageProps } from '../../primitives/Image';
import type { PartRenderers, PartStyles } from './body/partTypes';
import type { PackshotStyles } from './packshotStyles';

/** What a tile hands to its body unchanged. */
export interface TileContent extends PartStyles {
  item: Asset;
  title?: string;
  subtitle?: string;
  /** A line above the title. */
  time?: string;
  type?: Asset['type'];
  /** "over" puts the texts of a custom tile over its picture, and hides those of any other. */
  textPlacement?: string;
  showMetadata?: boolean;
  assetLabel?: string;
  /** Address of the logo over the picture. */
  channelLogo?: string;
  isChannel?: boolean;
  isLive?: boolean;
  isHighlighted?: boolean;
  isSelected?: boolean;
  /** The last tile of a rail, which leads to the whole list. */
  isSeeAll?: boolean;
  isGenre?: boolean;
  isGrid?: boolean;
  /** The part that was watched or is over, up to 1. */
  progress?: number;
  /** Key of an icon of the theme's packshots. */
  actionIcon?: string;
  onPress?: (press: unknown) => void;
  isObscured?: boolean;
  isGeoBlocked?: boolean;
  /** Place of the tile, and of its row, in test ids. */
  index?: number;
  sliderIndex?: number;
  packshotWidth?: number;
  packshotHeight?: number;
  /** Drawn inside the picture. */
  packshotGradient?: ReactNode;
  packshotGradientColors?: readonly string[];
  resizeMode?: ImageProps['resizeMode'];
  fallbackImage?: FallbackPicture;
}

export interface PackshotProps
  extends TileContent,
    Pick<PartRenderers, 'renderImage' | 'renderProgressBar' | 'renderPackshotTitle'> {
  /** Path of the picture, for the image service. */
  image?: string;
  /** Marks the tile as the one that plays. */
  active?: boolean;
  isOnPackshotPressDisabled?: boolean;
  testID?: string;
  styles?: PackshotStyles;
}

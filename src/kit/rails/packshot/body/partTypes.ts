import type { ReactElement, ReactNode } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import type { FallbackPicture } from '../../../primitives/FallbackImage';
import type { ImageProps } from '../../../primitives/Image';
import type { ImageSource } from '../../../primitives/imageUrl';
import type { StyleFunction } from '../../../theme/createThemedStyles';
import type { KitTheme } from '../../../theme/kitTheme';
import type { ProgressBarStyles } from '../../progressBar/progressBarStyles';
import type { ChannelOverlayProps } from '../parts/ChannelOverlay';
import type { LiveBadgeProps } from '../parts/LiveBadge';
import type { PackshotTitleProps } from '../parts/PackshotTitle';
import type { PackshotActionButtonProps } from './ActionButton';
import type { ActionButtonSheet } from './actionButtonStyles';

/** Where a tile stands, and the colours of the shade on its picture. */
export interface PartContext {
  index?: number;
  scopeIndex?: number;
  colors?: readonly string[];
}

/** Draws one part of a tile. */
export type RenderPart<Props> = (props: Props, context: PartContext) => ReactElement | null;

export interface ImagePartProps {
  children?: ReactNode;
  style?: StyleProp<ImageStyle & ViewStyle>;
  source?: ImageSource;
  draggable?: boolean;
  noFallback?: boolean;
  resizeMode?: ImageProps['resizeMode'];
  fallbackImage?: FallbackPicture;
  hasGradientAlready?: boolean;
  theme?: KitTheme;
  testID?: string;
}

export interface ProgressBarPartProps {
  progress?: number;
  theme?: KitTheme;
  styles?: ProgressBarStyles;
  isLive?: boolean;
  testID?: string;
}

/** What a caller may put in place of the kit's own marks. */
export interface PartRenderers {
  renderImage?: RenderPart<ImagePartProps>;
  renderChannelOverlay?: RenderPart<ChannelOverlayProps>;
  renderLiveBadge?: RenderPart<LiveBadgeProps>;
  renderProgressBar?: RenderPart<ProgressBarPartProps>;
  renderPackshotActionButton?: RenderPart<PackshotActionButtonProps>;
  renderPackshotTitle?: RenderPart<PackshotTitleProps>;
}

export interface PartStyles {
  packshotTitleStyles?: PackshotTitleProps['styles'];
  actionButtonStyles?: StyleFunction<ActionButtonSheet>;
  liveBadgeStyles?: LiveBadgeProps['styles'];
  progressBarStyles?: ProgressBarStyles;
  channelOverlayStyles?: ChannelOverlayProps['styles'];
}

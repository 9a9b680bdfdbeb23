import type { ComponentType } from 'react';
import { LinearGradient } from '@/platform/gradient';
import { Image } from '../../../primitives/Image';
import { isPlatformWeb } from '../../../runtime/flags';
import { readTheme } from '../../../theme/readTheme';
import { ProgressBar_Tarsil } from '../../progressBar/ProgressBarTarsil';
import { getLinearGradientStyles, getProgressBarStyles } from '../../progressBar/progressBarStyles';
import { ImageWithFallback } from '../../webImage/ImageWithFallback';
import {
  ChannelOverlay,
  type ChannelOverlayProps,
  WebChannelOverlay,
} from '../parts/ChannelOverlay';
import { LiveBadge, type LiveBadgeProps } from '../parts/LiveBadge';
import { PackshotTitle, type PackshotTitleProps } from '../parts/PackshotTitle';
import { getPackshotTestID, PACKSHOT_TEST_IDS } from '../parts/testIds';
import { PackshotActionButton, type PackshotActionButtonProps } from './ActionButton';
import { getGradientVectors } from './gradientVectors';
import type { ImagePartProps, PartContext, ProgressBarPartProps, RenderPart } from './partTypes';

const getTestID = (part: string, { index, scopeIndex }: PartContext) =>
  getPackshotTestID(part, { index, scopeIndex });

/** The part as the web layout or as devices have it. */
export function getRenderProps<Props extends object>(
  Native: ComponentType<Props>,
  Web: ComponentType<Props>,
  props: Props,
  context: PartContext,
  part: string,
) {
  const Part = isPlatformWeb ? Web : Native;
  return <Part testID={getTestID(part, context)} {...props} />;
}

export const defaultRenderImage: RenderPart<ImagePartProps> = (props, context) =>
  getRenderProps<ImagePartProps>(Image, ImageWithFallback, props, context, PACKSHOT_TEST_IDS.IMAGE);

export const defaultRenderChannelOverlay: RenderPart<ChannelOverlayProps> = (props, context) =>
  getRenderProps(
    ChannelOverlay,
    WebChannelOverlay,
    props,
    context,
    PACKSHOT_TEST_IDS.CHANNEL_OVERLAY,
  );

export const defaultRenderLiveBadge: RenderPart<LiveBadgeProps> = (props, context) => (
  <LiveBadge testID={getTestID(PACKSHOT_TEST_IDS.LIVE_BADGE, context)} {...props} />
);

export const defaultRenderPackshotTitle: RenderPart<PackshotTitleProps> = (props, context) => (
  <PackshotTitle testID={getTestID(PACKSHOT_TEST_IDS.TITLE, context)} {...props} />
);

export const defaultRenderPackshotActionButton: RenderPart<PackshotActionButtonProps> = (
  props,
  context,
) => (
  <PackshotActionButton testID={getTestID(PACKSHOT_TEST_IDS.ACTION_BUTTON, context)} {...props} />
);

export const defaultRenderProgressBar: RenderPart<ProgressBarPartProps> = (props, context) => {
  const { theme } = props;
  const { vectorStart, vectorEnd } = getGradientVectors(readTheme(theme).color.gradient2);
  return (
    <>
      {theme && context.colors?.length ? (
        <LinearGradient
          colors={context.colors as [string, string]}
          start={vectorStart}
          end={vectorEnd}
          style={getLinearGradientStyles(theme).linearGradient}
        />
      ) : null}
      <ProgressBar_Tarsil
        testID={getTestID(PACKSHOT_TEST_IDS.PROGRESS_BAR, context)}
        {...props}
        // A tile's own styles are for the bars that its caller draws.
        styles={getProgressBarStyles}
      />
    </>
  );
};

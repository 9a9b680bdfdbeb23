import { LinearGradient } from '@/platform/gradient';
import { Image } from '../../../primitives/Image';
import { View } from '../../../primitives/View';
import type { KitTheme } from '../../../theme/kitTheme';
import { ImageWithFallback } from '../../webImage/ImageWithFallback';
import {
  type ChannelOverlaySheet,
  channelOverlayStyles,
  getShadeColors,
  getViewStyle,
  webChannelOverlayStyles,
} from './channelOverlayStyles';

export interface ChannelOverlayProps {
  /** On the tile of a channel the logo is large and stands in the middle. */
  hasBigChannelLogo?: boolean;
  styles?: (theme: KitTheme | undefined) => ChannelOverlaySheet;
  channelLogo?: string;
  testID?: string;
  theme?: KitTheme;
  orientation?: string;
  /** Lifts the logo above the bar. */
  progressBarDisplayed?: boolean;
}

function getLogoStyles(
  sheet: ChannelOverlaySheet,
  { hasBigChannelLogo, orientation, progressBarDisplayed }: ChannelOverlayProps,
) {
  const isBig = hasBigChannelLogo === true;
  return {
    holder: [
      isBig ? sheet.bigChannelLogoWrapper : sheet.smallChannelLogoWrapper,
      getViewStyle(isBig, orientation ?? 'landscape', progressBarDisplayed === true, sheet),
    ],
    logo: isBig ? sheet.channelLogo : sheet.bigPackshotChannelLogo,
  };
}

/** The channel's logo over a picture that is darkened for it. */
export function ChannelOverlay(props: ChannelOverlayProps) {
  const { styles = channelOverlayStyles, theme, testID = '', channelLogo } = props;
  const sheet = styles(theme);
  const { holder, logo } = getLogoStyles(sheet, props);
  return (
    <>
      <View style={holder} testID={testID}>
        <Image
          source={channelLogo}
          resizeMode="contain"
          noFallback
          style={logo}
          testID="ChannelOverlayImage_TestId"
        />
      </View>
      <LinearGradient
        colors={getShadeColors(theme)}
        style={sheet.channelPackshotGradient}
        testID="ChannelOverlayLinearGradient_TestId"
      />
    </>
  );
}

/** The same in the web layout, where the holder brings the shade. */
export function WebChannelOverlay(props: ChannelOverlayProps) {
  const { styles = webChannelOverlayStyles, theme, testID = '', channelLogo } = props;
  const { holder, logo } = getLogoStyles(styles(theme), props);
  return (
    <View style={holder} testID={testID}>
      <ImageWithFallback source={channelLogo} resizeMode="contain" style={logo} />
    </View>
  );
}

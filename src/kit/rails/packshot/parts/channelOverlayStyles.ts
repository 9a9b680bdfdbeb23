import type { ImageStyle, ViewStyle } from 'react-native';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles } from '../../../theme/createThemedStyles';
import type { KitTheme } from '../../../theme/kitTheme';
import { readTheme } from '../../../theme/readTheme';
import { withAlpha } from '../../../utilities/colors';

export interface ChannelOverlaySheet {
  bigChannelLogoWrapper?: ViewStyle;
  smallChannelLogoWrapper?: ViewStyle;
  /** The logo on the tile of a channel. */
  channelLogo?: ImageStyle;
  /** The logo in the corner of other tiles. */
  bigPackshotChannelLogo?: ImageStyle;
  channelPackshotGradient?: ViewStyle;
  portraitLogo?: ViewStyle;
  /** Those ending in "Live" apply above a progress bar. */
  portraitLogoLive?: ViewStyle;
  landscapeLogo?: ViewStyle;
  landscapeLogoLive?: ViewStyle;
}

const OPAQUE = 0xff;
const FULL: ViewStyle = { position: 'absolute', width: '100%', height: '100%' };
const CENTRED: ViewStyle = { justifyContent: 'center', alignItems: 'center' };
const LOWER_END: ViewStyle = {
  position: 'absolute',
  zIndex: 2,
  top: 0,
  left: 0,
  justifyContent: 'flex-end',
  alignItems: 'flex-end',
};

/** Opacities of 255 from top to bottom. */
const shade = (theme: KitTheme | undefined, alphas: [number, number, number]) => {
  const { background1 } = readTheme(theme).color;
  const [top, middle, bottom] = alphas;
  return [
    withAlpha(background1, top / OPAQUE),
    withAlpha(background1, middle / OPAQUE),
    withAlpha(background1, bottom / OPAQUE),
  ] as const;
};

/** Over the whole picture. */
export const getShadeColors = (theme: KitTheme | undefined) => shade(theme, [0x2f, 0x7f, 0xcf]);

export const channelOverlayStyles = createThemedStyles<ChannelOverlaySheet>((_reading, theme) => ({
  bigChannelLogoWrapper: { ...FULL, ...CENTRED, zIndex: 2 },
  smallChannelLogoWrapper: { ...LOWER_END, right: '5%', bottom: 21 },
  channelLogo: { width: '35%', height: '35%' },
  bigPackshotChannelLogo: { width: '30%', height: '37%' },
  channelPackshotGradient: {
    ...FULL,
    bottom: 0,
    borderRadius: 4,
    ...getBorderRadius(theme.elements, 'generalTile-cornerRadius'),
  },
  portraitLogo: { bottom: -5, right: 15 },
  portraitLogoLive: { bottom: 5 },
  landscapeLogo: { bottom: '15%', right: '2%' },
  landscapeLogoLive: { bottom: 21, right: -2 },
}));

export const webChannelOverlayStyles = createThemedStyles<ChannelOverlaySheet>(
  (_reading, theme) => ({
    bigChannelLogoWrapper: {
      ...FULL,
      ...CENTRED,
      backgroundImage: `linear-gradient(${shade(theme, [0x0f, 0x7f, 0xbf]).join(', ')})`,
      borderRadius: 8,
    } as ViewStyle,
    smallChannelLogoWrapper: { ...LOWER_END, right: 10, bottom: '14%' },
    channelLogo: { width: '30%', height: '30%' },
    bigPackshotChannelLogo: { width: '25%', height: '25%' },
    portraitLogo: { bottom: 0, right: 15 },
    portraitLogoLive: { bottom: 8, right: 12 },
    landscapeLogo: { bottom: '14%' },
    landscapeLogoLive: { bottom: 21, right: -5 },
  }),
);

const NOWHERE_ELSE: ViewStyle = {};

const POSITIONS = {
  portrait: ['portraitLogo', 'portraitLogoLive'],
  landscape: ['landscapeLogo', 'landscapeLogoLive'],
} as const;

/** Where a corner's logo stands. */
export function getViewStyle(
  hasBigChannelLogo: boolean,
  orientation: string,
  progressBarDisplayed: boolean,
  sheet: ChannelOverlaySheet,
): ViewStyle {
  const positions = POSITIONS[orientation as keyof typeof POSITIONS];
  if (hasBigChannelLogo || !positions) return NOWHERE_ELSE;
  return sheet[positions[progressBarDisplayed ? 1 : 0]] ?? NOWHERE_ELSE;
}

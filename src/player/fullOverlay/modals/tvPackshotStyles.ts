import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { PackshotSheet } from '@/kit/rails/packshot/packshotStyles';
import { isPlatformAndroid, isPlatformIos } from '@/kit/runtime/flags';
import { getBorderRadius } from '@/kit/theme/boxStyles';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import type { KitTheme } from '@/kit/theme/kitTheme';
import { Ratio } from '@/kit/theme/ratio';
import { readFontSize } from '@/kit/theme/readFontSize';
import { readTheme } from '@/kit/theme/readTheme';
import { withAlpha } from '@/kit/utilities/colors';

// For television screens of applications, whose tiles are larger and have their texts below.

const ARROWS_RIM = 20;
const FULL: ViewStyle = { position: 'absolute', width: '100%', height: '100%' };
const CENTRED: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

interface TvPackshotSheet extends PackshotSheet {
  gridItemTitleText: TextStyle;
  gridItemSubtitleText: TextStyle;
  indicator: ViewStyle;
}

function getShadow(): ViewStyle {
  if (isPlatformAndroid) return { elevation: 2 };
  if (!isPlatformIos) return {};
  return {
    shadowColor: 'rgba(0,0,0, 0.3)',
    shadowOffset: { width: 2, height: 2 },
    shadowRadius: 2,
  };
}

/** `isMirrored` turns the arrows round where one writes from right to left. */
export function getTvTileStyles(
  theme: KitTheme | undefined,
  isMirrored?: () => boolean,
): TvPackshotSheet {
  const { color } = readTheme(theme);
  const font = getFont(theme, 'h4');
  const bold: TextStyle = { ...font, fontWeight: 'bold', color: color.textPrimary };
  const corners = {
    borderRadius: Ratio(7),
    ...getBorderRadius(theme?.elements, 'generalTile-cornerRadius'),
  } as ImageStyle & ViewStyle;
  const arrowsSize = (readFontSize(font) ?? 0) + ARROWS_RIM;
  const isTurned = isMirrored?.() ?? false;
  return {
    labelContainer: { ...FULL, ...CENTRED, flexDirection: 'row' },
    label: bold,
    arrows: {
      paddingLeft: isTurned ? 0 : 8,
      paddingRight: isTurned ? 8 : 0,
      height: arrowsSize,
      width: arrowsSize,
      transform: [{ scaleX: isTurned ? -1 : 1 }],
    },
    item: { overflow: 'visible', backgroundColor: 'transparent', ...corners, ...getShadow() },
    gridContainer: { marginRight: 0, marginBottom: 0, flex: 1 },
    gridItemTitleText: { ...bold, textAlign: 'center', marginTop: Ratio(8) },
    gridItemSubtitleText: {
      ...getFont(theme, 'h5'),
      color: color.textPrimary,
      textAlign: 'center',
      marginTop: Ratio(2),
    },
    gridImage: { zIndex: 0, ...corners },
    itemImage: { zIndex: 0, ...corners },
    imageContainer: { width: '100%', height: '100%', ...CENTRED, backgroundColor: 'transparent' },
    indicator: { position: 'absolute', bottom: Ratio(25), marginLeft: Ratio(5), height: 5 },
    obscuredImageContainer: { ...FULL, ...CENTRED },
    iconStyle: { fontSize: 63 },
    assetLabelContainer: { position: 'absolute', left: Ratio(16), top: Ratio(16) },
    geoblockIconContainer: {
      position: 'absolute',
      top: 8,
      right: 8,
      backgroundColor: color.labelPrimary,
      borderRadius: 2,
    },
  };
}

export const getTVPackshotStyles = createThemedStyles((_reading, theme) => {
  const sheet = getTvTileStyles(theme);
  return { ...sheet, itemImage: { ...sheet.itemImage, backgroundColor: 'rgb(21, 21, 21)' } };
});

/** Texts of a television's tile. */
export function getPackshotTitleStyles(theme: KitTheme | undefined, width?: number) {
  const { textPrimary } = readTheme(theme).color;
  const title: TextStyle = { ...getFont(theme, 'h4'), color: textPrimary };
  const subtitle: TextStyle = { ...getFont(theme, 'h5'), color: withAlpha(textPrimary, 0.6) };
  const row: ViewStyle = { flexDirection: 'row' };
  return {
    textWrapper: {
      position: 'absolute',
      bottom: Ratio(-80),
      width: width ? Ratio(width) : '90%',
      height: Ratio(70),
    } as ViewStyle,
    itemText: { ...title, fontWeight: 'bold' } as TextStyle,
    genreText: title,
    itemTextSubs: { ...subtitle, textAlign: 'center' } as TextStyle,
    itemTextSecondarySubs: subtitle,
    titleContainer: { ...FULL, ...CENTRED, marginLeft: Ratio(-25) },
    itemTextFocused: {} as TextStyle,
    textContainer: { ...row, justifyContent: 'flex-start' } as ViewStyle,
    bottomDescription: {
      ...getFont(theme, 'h5'),
      color: textPrimary,
      height: Ratio(68),
      width: Ratio(760),
      opacity: 0.6,
      textAlign: 'left',
      marginTop: Ratio(20),
      flexWrap: 'nowrap',
    } as TextStyle,
    textOverlayContainer: { ...row, ...CENTRED, paddingHorizontal: 24 },
    textBelowContainer: { ...row, ...CENTRED },
    customItemTitle: { ...title, fontWeight: 'bold', textAlign: 'center' } as TextStyle,
    customItemSubtitle: { ...subtitle, textAlign: 'center' } as TextStyle,
  };
}

export const sideAlignedTitles = createThemedStyles((_reading, theme) => {
  const sheet = getPackshotTitleStyles(theme);
  const atStart = { alignSelf: 'flex-start' } as const;
  return {
    ...sheet,
    textContainer: { ...sheet.textContainer, ...atStart },
    itemTextSecondarySubs: { ...sheet.itemTextSecondarySubs, ...atStart },
    itemTextSubs: { ...sheet.itemTextSubs, ...atStart },
  };
});

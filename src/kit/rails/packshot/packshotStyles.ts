import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { IsTablet } from '../../runtime/runtimeGlobals';
import { getBorderRadius } from '../../theme/boxStyles';
import { createThemedStyles } from '../../theme/createThemedStyles';
import { getFont } from '../../theme/getFont';
import type { KitTheme } from '../../theme/kitTheme';
import { readFontSize } from '../../theme/readFontSize';

type PictureStyle = ViewStyle & ImageStyle;

/** Styles of a tile. Those that the kit's own sheet lacks are for the sheets of applications. */
export interface PackshotSheet {
  item?: ViewStyle;
  imageContainer?: ViewStyle;
  itemImage?: PictureStyle;
  itemImageActive?: PictureStyle;
  gridContainer?: ViewStyle;
  gridImage?: PictureStyle;
  genreContainer?: ViewStyle;
  labelContainer?: ViewStyle;
  label?: TextStyle;
  arrows?: ViewStyle;
  assetLabelContainer?: ViewStyle;
  obscuredImageContainer?: ViewStyle;
  iconStyle?: TextStyle;
  obscuredChannelContainer?: ViewStyle;
  geoblockIconContainer?: ViewStyle;
  topContentContainer?: ViewStyle;
  packshotHoverLandscape?: ViewStyle;
  packshotHoverLandscapeHighlighted?: ViewStyle;
}

export type PackshotStyles = (theme: KitTheme | undefined, isGenre?: boolean) => PackshotSheet;

const ARROWS_RIM = 20;

const FULL: ViewStyle = { position: 'absolute', width: '100%', height: '100%' };
const CENTRED: ViewStyle = { justifyContent: 'center', alignItems: 'center' };

const makeStyles = (isGenre: boolean) =>
  createThemedStyles<PackshotSheet>(({ color }, theme) => {
    const corners = getBorderRadius(theme.elements, 'generalTile-cornerRadius');
    const labelFont = getFont(theme, 'h4');
    const arrows = (readFontSize(labelFont) ?? 0) + ARROWS_RIM;
    return {
      item: {
        marginRight: IsTablet.get() ? 16 : 14,
        width: 102,
        backgroundColor: 'transparent',
        paddingTop: 4,
        paddingLeft: 4,
        shadowColor: '#000',
        shadowOffset: { width: 0, height: 3 },
        shadowOpacity: 0.29,
        shadowRadius: 4.65,
      },
      imageContainer: { ...CENTRED, backgroundColor: 'transparent', ...corners },
      itemImage: {
        top: 0,
        left: isGenre ? -4 : 0,
        right: 0,
        bottom: 0,
        ...CENTRED,
        borderRadius: 6,
        ...corners,
        borderWidth: 0,
      } as PictureStyle,
      gridContainer: { flex: 1, width: '100%' },
      gridImage: { width: '100%' },
      genreContainer: { marginBottom: 15, paddingTop: 0 },
      labelContainer: { ...FULL, flexDirection: 'row', ...CENTRED },
      label: { fontWeight: 'bold', color: color.textPrimary, ...labelFont },
      arrows: {
        paddingLeft: 8,
        paddingRight: 0,
        width: arrows,
        height: arrows,
        transform: [{ scaleX: 1 }],
      },
      assetLabelContainer: {},
      obscuredImageContainer: { ...FULL, ...CENTRED, backgroundColor: color.darker1 },
      iconStyle: { fontSize: 24 },
      obscuredChannelContainer: { position: 'absolute', bottom: '21%', right: '5%' },
      geoblockIconContainer: {
        position: 'absolute',
        top: 0,
        right: 4,
        backgroundColor: color.labelPrimary,
        alignSelf: 'flex-start',
        padding: 2,
        borderRadius: 2,
      },
      topContentContainer: {
        position: 'absolute',
        top: 8,
        width: '100%',
        paddingHorizontal: 4,
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'flex-end',
      },
    };
  });

const getPlainStyles = makeStyles(false);
const getGenreStyles = makeStyles(true);

export const getPackshotStyles: PackshotStyles = (theme, isGenre = false) =>
  isGenre ? getGenreStyles(theme) : getPlainStyles(theme);

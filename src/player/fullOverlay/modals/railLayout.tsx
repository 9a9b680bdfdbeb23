import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import type { Asset } from '@/kit/guards/asset';
import { View } from '@/kit/primitives/View';
import { getPackshotStyles, type PackshotSheet } from '@/kit/rails/packshot/packshotStyles';
import { Main as SingleRow } from '@/kit/rails/singleRow/Main';
import type { SingleRowProps } from '@/kit/rails/singleRow/SingleRow';
import { isWebBased } from '@/kit/runtime/buildValues';
import { isFactorTv } from '@/kit/runtime/flags';
import { IsTablet } from '@/kit/runtime/runtimeGlobals';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { LinearGradient } from '@/platform/gradient';
import { useInsets } from '@/platform/safeArea/useInsets';
import type { ModalType } from '../../overlayState/overlayState';
import { CloseButton } from './CloseButton';

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  row: { position: 'absolute', width: '100%' },
  overflowing: { overflow: 'visible' },
});

const ROW_BOTTOM = 10;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)'] as const;

export const getTileSize = () =>
  IsTablet.get()
    ? { packshotWidth: 246, packshotHeight: 138 }
    : { packshotWidth: 156, packshotHeight: 88 };

/** Distance from one tile to the next. */
const getPitch = () => getTileSize().packshotWidth + (IsTablet.get() ? 16 : 14);

/** Beside the last tile. */
const MARGIN = 24;

/** Of the frame around what plays. */
const FRAME = 2;

/** The rail begins its pictures where its title does. All tiles have room for the frame of one. */
export const getRailTileStyles = createThemedStyles<PackshotSheet>((_reading, theme) => {
  const sheet = getPackshotStyles(theme);
  return {
    ...sheet,
    item: { ...sheet.item, paddingLeft: 0, left: -FRAME },
    imageContainer: {
      ...sheet.imageContainer,
      alignSelf: 'flex-start',
      borderWidth: FRAME,
      borderColor: 'transparent',
    },
    itemImage: { ...sheet.itemImage, left: 0 },
  };
});

interface RailLayerProps {
  type: ModalType;
  rowStyle?: ViewStyle;
  children: ReactNode;
}

/** Darkens the picture, with a rail at its lower edge. Television sets close it by the back key. */
export function RailLayer({ type, rowStyle, children }: RailLayerProps) {
  const { bottom, left } = useInsets();
  const place = { bottom: ROW_BOTTOM + bottom, paddingLeft: left };
  return (
    <View style={styles.container}>
      {isFactorTv ? null : <CloseButton type={type} />}
      <View style={[styles.row, place, rowStyle]}>{children}</View>
    </View>
  );
}

interface TileRailProps extends Pick<SingleRowProps, 'title' | 'renderPackshot' | 'carouselIndex'> {
  items: Asset[] | undefined;
  /** The tile that is in view at first. */
  firstIndex?: number;
  onItemPress: (item: Asset) => void;
}

export function TileRail({ items, firstIndex = 0, ...rest }: TileRailProps) {
  const pitch = getPitch();
  const { left, right } = useInsets();
  const view = useWindowDimensions().width - left - right - MARGIN;
  // The list draws from its first index on, and what stands before it only once it has scrolled there. So
  // that lies no further than the rail scrolls; the list takes parts of an index.
  const furthest = (items?.length ?? 0) - view / pitch;
  return (
    <SingleRow
      {...rest}
      {...getTileSize()}
      section={{ items }}
      flatListProps={{
        initialScrollIndex: Math.max(0, Math.min(firstIndex, furthest)),
        // Without the room before the first tile, which then stays before the one that is scrolled to.
        getItemLayout: (_items, index) => ({ index, length: pitch, offset: index * pitch }),
        // In browsers a list that overflows would not scroll.
        ...(!isWebBased && { style: styles.overflowing }),
      }}
    />
  );
}

/** Lets the bar stand out from a light picture. */
export const BarShade = ({ style }: { style: ViewStyle }) => (
  <LinearGradient colors={SHADE} style={[{ position: 'absolute' }, style]} />
);

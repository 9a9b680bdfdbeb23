import { Dimensions } from 'react-native';
import type { LayoutClient, PackshotSize } from '@/kit/clients/layout';

const NARROW = 800;

const size = (packshotWidth: number, packshotHeight: number): PackshotSize => ({
  packshotWidth,
  packshotHeight,
});

const SIZES = {
  narrow: { portrait: size(122, 183), landscape: size(180, 101) },
  wide: { portrait: size(168, 252), landscape: size(256, 144) },
};

/** Larger tiles where there is room for them. */
export const layoutClient: LayoutClient = {
  getPackshotSize(display) {
    const { portrait, landscape } =
      SIZES[Dimensions.get('window').width <= NARROW ? 'narrow' : 'wide'];
    return display === 'portrait' ? portrait : landscape;
  },
};

/*
 * Gives the kit the size of its tiles by the form of the screen: television, narrow or wide. The
 * form is found anew at each call, so a turned or resized window counts from the next call on.
 */
import { Dimensions } from 'react-native';
import type { LayoutClient, PackshotSize } from '@/kit/clients/layout';
import { isFactorTv } from '@/kit/runtime/flags';
import { Ratio } from '@/kit/theme/ratio';

/**
 * Inclusive: a window of 800 is narrow, one of 801 wide.
 */
const NARROW = 800;

const size = (packshotWidth: number, packshotHeight: number): PackshotSize => ({
  packshotWidth,
  packshotHeight,
});

const SIZES = {
  narrow: { portrait: size(122, 183), landscape: size(180, 101) },
  television: { portrait: size(Ratio(232), Ratio(348)), landscape: size(Ratio(352), Ratio(198)) },
  wide: { portrait: size(168, 252), landscape: size(256, 144) },
};

function findForm(): keyof typeof SIZES {
  // Tested first, so that the window's width has no say on televisions.
  if (isFactorTv) return 'television';
  return Dimensions.get('window').width <= NARROW ? 'narrow' : 'wide';
}

/** Larger tiles where there is room for them. */
export const layoutClient: LayoutClient = {
  getPackshotSize(display) {
    const { portrait, landscape } = SIZES[findForm()];
    return display === 'portrait' ? portrait : landscape;
  },
};

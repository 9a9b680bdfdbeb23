/*
 * Works out cell sizes for a rail from a type number and the size of a tile, so that a list can
 * place a cell from its index alone. For the types 0, 1 and 3 a width holds the tile, 5% more and
 * a gap; type 1 takes the tile's lengths as they are, where the others pass them through `Ratio`.
 * Other types get a cell about as wide as the window.
 */
import { Dimensions } from 'react-native';
import type { PackshotSize } from '../../clients/layout';
import { overridable } from '../../runtime/overridable';
import { Ratio } from '../../theme/ratio';

interface CellSize {
  width: number;
  height: number;
}

/** Tells a recycling list how to place the cells of a rail without measuring them. */
export interface RailLayout {
  getLayoutType: (index: number) => string;
  getCellSize: (index: number) => CellSize;
}

const CELL_TYPE = 'VSEL';
const ROOM = 1.05;
const GAP = 32;
const ROW_HEIGHT = 750;
const WINDOW_RIM = 10;
const THOUSANDTHS = 1000;

const scaleWithGap = (length: number) => Ratio(length) * ROOM + Ratio(GAP);

export class SingleRowLayout {
  /**
   * Rounds to thousandths before the rim goes off: a window of 1366 with a factor of 1/3 gives
   * 455.333, then 445.333.
   */
  static getWindowWidth(factor = 1): number {
    const width = Dimensions.get('window').width * factor;
    return Math.round(width * THOUSANDTHS) / THOUSANDTHS - WINDOW_RIM;
  }

  static getLayoutProvider(
    type: number,
    { packshotWidth, packshotHeight }: PackshotSize,
  ): RailLayout {
    // Worked out at each call, so the default case follows a window that has changed since the
    // layout was made.
    const getCellSize = (index: number): CellSize => {
      switch (type) {
        case 0:
          return { width: scaleWithGap(packshotWidth), height: Ratio(packshotHeight) };
        case 1:
          return { width: packshotWidth * ROOM + Ratio(GAP), height: packshotHeight };
        case 3:
          // The first tile lies on its side.
          return {
            width: scaleWithGap(index === 0 ? packshotHeight : packshotWidth),
            height: Ratio(packshotHeight),
          };
        default:
          return { width: SingleRowLayout.getWindowWidth(), height: Ratio(ROW_HEIGHT) };
      }
    };
    return { getLayoutType: () => CELL_TYPE, getCellSize };
  }
}

export default overridable(SingleRowLayout, 'SingleRowLayout');

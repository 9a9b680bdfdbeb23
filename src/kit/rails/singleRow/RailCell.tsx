import { isValidElement, memo, type ReactNode } from 'react';
import { View } from '../../primitives/View';
import type { RailEntry } from './useSingleRowItem';

interface RailCellProps extends RailEntry {
  draw: (entry: RailEntry) => ReactNode;
}

/** Lists ask for all their cells again whenever one comes into view. */
export const RailCell = memo(({ draw, ...entry }: RailCellProps) => {
  const tile = draw(entry);
  return isValidElement(tile) ? tile : <View />;
});
RailCell.displayName = 'RailCell';

import { useState } from 'react';
import { isFactorTv } from '@/kit/runtime/flags';

/**
 * On television sets the title comes when the viewer reaches the footer, and has to be fetched
 * again after whatever covered the controls.
 */
export function useReveal(isCovered: boolean) {
  const [isRevealed, setRevealed] = useState(!isFactorTv);
  const [wasCovered, setWasCovered] = useState(isCovered);
  if (wasCovered !== isCovered) {
    setWasCovered(isCovered);
    if (isCovered) setRevealed(!isFactorTv);
  }
  return { isRevealed, reveal: () => setRevealed(true) };
}

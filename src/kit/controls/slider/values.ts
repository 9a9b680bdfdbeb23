export const limitX = (value: number, { minX, maxX }: { minX: number; maxX: number }): number =>
  Math.min(Math.max(value, minX), maxX);

/** The nearest value of the grid that starts at `min`; halves go up. Without a step, the value itself. */
export function stepifyValue(value: number, step: number, min: number, max: number): number {
  if (step === 0) return value;
  return limitX(Math.round((value - min) / step) * step + min, { minX: min, maxX: max });
}

interface Press {
  value: number;
  /** What one press on a button changes. */
  focusStep: number;
}

export const getLowerValue = ({ value, focusStep, min }: Press & { min: number }): number =>
  Math.max(value - focusStep, min);

export const getHigherValue = ({ value, focusStep, max }: Press & { max: number }): number =>
  Math.min(value + focusStep, max);

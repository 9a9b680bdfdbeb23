/** Sizes and colours of the guide's grid. */
export interface EpgGridTheme {
  /** Width of a programme's cell for each minute. */
  PIXELS_PER_MIN?: number;
}

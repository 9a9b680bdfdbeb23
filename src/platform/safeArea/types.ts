/** Widths of what the system keeps at the edges of the screen: bars, the camera, rounded corners. */
export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export const NO_INSETS: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

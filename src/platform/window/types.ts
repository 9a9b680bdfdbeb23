export interface Size {
  width: number;
  height: number;
}

export interface AppWindow {
  /** Size of the app's window in layout units, now. */
  getSize(): Size;
  /** Size of the whole screen in layout units, system bars included. */
  getScreenSize(): Size;
  /** Device pixels in one layout unit. */
  getPixelRatio(): number;
}

export interface Size {
  width: number;
  height: number;
}

export interface AppWindow {
  /** Size of the app's window in layout units, now. */
  getSize(): Size;
  /** Size of the whole screen in layout units, system bars included. */
  getScreenSize(): Size;
  /** Whether the system keeps a status bar or buttons on the screen; television boxes have none. */
  hasSystemBars(): Promise<boolean>;
  /** Device pixels in one layout unit. */
  getPixelRatio(): number;
}

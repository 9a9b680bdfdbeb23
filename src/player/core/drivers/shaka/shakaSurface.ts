/** The mounted view in a browser. */
export interface ShakaSurface {
  video: HTMLVideoElement;
}

/** The mounted view in a browser. */
export interface ShakaSurface {
  video: HTMLVideoElement;
  /** Lies over the picture; subtitles go there. */
  text: HTMLElement;
}

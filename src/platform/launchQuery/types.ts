/**
 * What stands behind the "?" of the address that opened the app: the page's own in browsers, on
 * phones that of a link with the app's scheme ("tavelogo://?gallery"). It leads to the development
 * pages.
 */
export interface LaunchQuery {
  /** Phones tell it with a delay. */
  load(): Promise<void>;
  get(): URLSearchParams;
}

export interface Links {
  /** False when the link is not allowed or nothing on the device opens it. */
  open(url: string): Promise<boolean>;
  /** Tells, for a link of another app, whether that app is installed. */
  canOpen(url: string): Promise<boolean>;
}

import type { Unsubscribe } from '../listeners';

/** Answers true when it has used the press; the next older handler is asked otherwise. */
export type BackHandler = () => boolean | undefined;

export interface BackKey {
  /** The handler registered last is asked first. */
  addHandler(handler: BackHandler): Unsubscribe;
  /**
   * What a press does when no handler wants it: go back a page. Phones do that by themselves, so
   * only the phone in the browser calls it.
   */
  setDefault(goBack: () => void): void;
  /** Ends the app, as a press on its first page does. Only Android lets an app do that. */
  leaveApp(): void;
}

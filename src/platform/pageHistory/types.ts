/** Lets what is no page answer the browser's back button. */
export interface PageHistory {
  /**
   * The next step back calls `onBack` and leaves the page as it is. Returns the function that gives
   * the step up again; call it as well after `onBack`.
   */
  holdBack(onBack: () => void): () => void;
  /** Resolves when no step is held or on its way: only then may another page be opened. */
  whenFree(): Promise<void>;
  /**
   * Runs what leads back by one page and resolves when the browser has made that step. One that is
   * held before would be the step that is taken back.
   */
  stepBackBy(goBack: () => void): Promise<void>;
}

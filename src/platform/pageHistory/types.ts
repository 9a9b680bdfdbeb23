/** Lets what is no page answer the browser's back button. */
export interface PageHistory {
  /**
   * The next step back calls `onBack` and leaves the page as it is. Returns the function that gives
   * the step up again; call it as well after `onBack`.
   */
  holdBack(onBack: () => void): () => void;
  /** Resolves when no step is held or on its way: only then may another page be opened. */
  whenFree(): Promise<void>;
}

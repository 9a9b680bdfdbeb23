export interface HeldStepOptions {
  /**
   * For what belongs to a page, and comes back with it after another page has covered both. Without
   * it the step lies over all pages and goes with any step to another one.
   */
  isCovered?: () => boolean;
}

/** Lets what is no page answer the browser's back button. */
export interface PageHistory {
  /**
   * The next step back calls `onBack` and leaves the page as it is. Of several, the one held last is
   * asked first. Returns the function that gives the step up again; call it as well after `onBack`.
   */
  holdBack(onBack: () => void, options?: HeldStepOptions): () => void;
  /** Resolves when no step back of our own is on its way: only then may another page be opened. */
  whenFree(): Promise<void>;
  /**
   * Runs what leads back by one page and resolves when the browser has made that step. One that is
   * held before would be the step that is taken back.
   */
  stepBackBy(goBack: () => void): Promise<void>;
  /**
   * Lets the browser ask before it reloads or leaves the app, in words of its own. Returns the
   * function that ends this.
   */
  guardApp(): () => void;
}

import { isWebBased } from '../runtime/buildValues';

/** The chosen one of a group, for screen readers: browsers know no selected buttons, but a current one. */
export const markChosen = (isChosen: boolean) =>
  isWebBased ? { 'aria-current': isChosen || undefined } : { 'aria-selected': isChosen };

/**
 * Where the kit reports failures that it has dealt with. They say nothing: an application that wants
 * to hear of them puts its own in their place.
 */
export const log = (..._values: unknown[]): void => {};
export const logError = log;
export const logWarn = log;

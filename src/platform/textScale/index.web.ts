/** Browsers enlarge whole pages, so there is nothing to limit. */
export function limitTextScale(_maximum: number): void {}

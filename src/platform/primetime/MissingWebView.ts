/** Stands in where the system has no such view. */
export function MissingWebView(): never {
  throw new Error('iOSNativeWebView is not available');
}

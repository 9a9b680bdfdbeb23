export interface BrowserName {
  name: string;
  version?: string;
}

const KNOWN = /(opera|chrome|safari|firefox|msie|trident)\/{1,2}\s*\d+/i;
/** Both begin like Chrome and tell their own name last. That of Android's Edge is "EdgA". */
const EDGE = /\bEdg[eA]?\/(\d+)/;
const OPERA = /\bOPR\b/;

export function readBrowserName(userAgent: string, applicationName: string): BrowserName {
  const name = KNOWN.exec(userAgent)?.[1];
  if (!name) return { name: applicationName };
  if (/trident/i.test(name)) {
    return { name: 'IE', version: /\brv[ :]+(\d+)/.exec(userAgent)?.[1] ?? '' };
  }
  if (name === 'Chrome') {
    const edgeVersion = EDGE.exec(userAgent)?.[1];
    if (edgeVersion) return { name: 'Edge', version: edgeVersion };
    if (OPERA.test(userAgent)) return { name: 'Opera' };
  }
  return { name };
}

/** Browsers only. */
export const getBrowserName = (): BrowserName =>
  readBrowserName(navigator.userAgent, navigator.appName);

const ATTRIBUTE = /([A-Z0-9-]+)=("[^"]*"|[^",]*)/g;

/** The attributes behind the ":" of a tag, quotes taken off. */
export function readAttributes(line: string): Record<string, string> {
  const attributes: Record<string, string> = {};
  for (const [, name = '', value = ''] of line.slice(line.indexOf(':') + 1).matchAll(ATTRIBUTE)) {
    attributes[name] = value.replaceAll('"', '');
  }
  return attributes;
}

export const readLines = (text: string): string[] => text.split(/\r?\n/).filter(Boolean);

export const resolveUrl = (url: string, base: string): string => new URL(url, base).href;

export interface Playlist {
  text: string;
  /** Where it was found in the end: its own addresses count from there, not from one that redirects. */
  url: string;
}

/** Fails for anything but a playlist. */
export async function fetchPlaylist(address: string, signal: AbortSignal): Promise<Playlist> {
  const response = await fetch(address, { signal });
  const text = response.ok ? await response.text() : '';
  if (!text.startsWith('#EXTM3U')) throw new Error(`No playlist (HTTP ${response.status})`);
  return { text, url: response.url || address };
}

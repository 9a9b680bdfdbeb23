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

/** Text of a playlist; fails for anything else. */
export async function fetchPlaylist(url: string, signal: AbortSignal): Promise<string> {
  const response = await fetch(url, { signal });
  const text = response.ok ? await response.text() : '';
  if (!text.startsWith('#EXTM3U')) throw new Error(`No playlist (HTTP ${response.status})`);
  return text;
}

/** An address, a record that may hold one, or a packaged picture (a number). */
export type ImageSource = string | number | { uri?: string } | null | undefined;

export interface ParsedImageUrl {
  /** The address without its sizing parameters; always has its "?", so that callers append with "&". */
  src: string | undefined;
  width: string | null;
  height: string | null;
  quality: string | null;
}

export function getSource(source: unknown): string | undefined {
  if (typeof source === 'string') {
    return source;
  }
  const uri =
    typeof source === 'object' && source !== null && 'uri' in source ? source.uri : undefined;
  return typeof uri === 'string' ? uri : undefined;
}

export function splitUrlAtQueryParams(url: string): string[] {
  const match = /^([^&]*?)\?(.*)$/s.exec(url);
  return match ? [match[1] ?? '', match[2] ?? ''] : [url];
}

/** Takes a parameter out of the set and gives its first value. */
export function consumeQueryParam(params: URLSearchParams, key: string): string | null {
  const value = params.get(key);
  params.delete(key);
  return value;
}

export function parseImgUrl(source: unknown): ParsedImageUrl {
  const url = getSource(source);
  if (!url) {
    return { src: undefined, width: null, height: null, quality: null };
  }
  const [base, query = ''] = splitUrlAtQueryParams(url);
  const params = new URLSearchParams(query);
  const width = consumeQueryParam(params, 'w');
  const height = consumeQueryParam(params, 'h');
  const quality = consumeQueryParam(params, 'q');
  return { src: `${base}?${params.toString()}`, width, height, quality };
}

export function isSvgUrl(source: unknown): boolean {
  return getSource(source)?.endsWith('.svg') ?? false;
}

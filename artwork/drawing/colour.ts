/** Colours are "#rrggbb" texts throughout. */
function channels(colour: string): [number, number, number] {
  const value = Number.parseInt(colour.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

export function mix(from: string, to: string, share: number): string {
  const a = channels(from);
  const b = channels(to);
  const value = a.reduce(
    (sum, part, i) => sum * 256 + Math.round(part + ((b[i] ?? 0) - part) * share),
    0,
  );
  return `#${value.toString(16).padStart(6, '0')}`;
}

export const lighten = (colour: string, share: number) => mix(colour, '#ffffff', share);
export const darken = (colour: string, share: number) => mix(colour, '#000000', share);

import { processColor } from 'react-native';

const OPAQUE = 0xff;

const toHex = (value: number, digits: number) => value.toString(16).padStart(digits, '0');

/** Any colour text that styles know, as its parts; nothing for what is no colour. */
function readColor(color: string): { rgb: number; alpha: number } | undefined {
  const value = processColor(color);
  if (typeof value !== 'number') return undefined;
  return { rgb: value & 0xffffff, alpha: value >>> 24 };
}

/** "rgba(255, 0, 0, 1)" as "#ff0000"; a colour that lets something through keeps its alpha. */
export function rgbaToHex(color: string): string {
  const parts = readColor(color);
  if (!parts) return color;
  const alpha = parts.alpha === OPAQUE ? '' : toHex(parts.alpha, 2);
  return `#${toHex(parts.rgb, 6)}${alpha}`;
}

/** The colour with another alpha, from 0 to 1. Colours of the theme come in several notations. */
export function withAlpha(color: string, alpha: number): string {
  const parts = readColor(color);
  return parts ? `#${toHex(parts.rgb, 6)}${toHex(Math.round(alpha * OPAQUE), 2)}` : color;
}

import { createRequire } from 'node:module';

interface IconSet {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}

const ICON_SET: IconSet = createRequire(import.meta.url)(
  '@iconify-json/material-symbols/icons.json',
);

/** Width and height of the field that the icons are drawn in. */
export const ICON_FIELD = 24;

export function glyphBody(name: string): string {
  const icon = ICON_SET.icons[ICON_SET.aliases[name]?.parent ?? name];
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  return icon.body;
}

/** A piece of a text; with a target it is a link. */
export interface TextPart {
  text: string;
  /** Where it begins in the whole text. */
  start: number;
  target?: string;
}

const LINK = /\[([^[\]]*)\]\((https:\/\/[^\s()]+)\)/g;

/** Splits a partner's text, which may hold links written as [label](https://...). */
export function readLinkMarkup(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const link of text.matchAll(LINK)) {
    const [whole, label = '', target] = link;
    if (link.index > end) parts.push({ text: text.slice(end, link.index), start: end });
    parts.push({ text: label, start: link.index, target });
    end = link.index + whole.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end), start: end });
  return parts;
}

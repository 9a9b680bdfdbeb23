interface TextPart {
  /** Where in the text it begins. */
  start: number;
  text: string;
  /** What a press opens. */
  address?: string;
}

/**
 * Texts come from servers, so nothing but web pages may open. A full stop or a bracket behind an
 * address belongs to the sentence.
 */
const ADDRESS = /\b(?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,;:!?()[\]{}]/gi;

/** Cuts a text into its web addresses and what stands between them. */
export function splitLinks(text: string): TextPart[] {
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(ADDRESS)) {
    if (index > end) parts.push({ start: end, text: text.slice(end, index) });
    const address = /^www\./i.test(found) ? `https://${found}` : found;
    parts.push({ start: index, text: found, address });
    end = index + found.length;
  }
  if (end < text.length) parts.push({ start: end, text: text.slice(end) });
  return parts;
}

import { Parser } from 'htmlparser2';
import type { HtmlRun } from './htmlRuns';

// Editors write these texts, so only what shapes text is kept of them.
const BLOCK_TAGS = new Set(['p', 'div', 'li', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
const INLINE_TAGS = new Set(['a', 'b', 'strong', 'i', 'em', 'u']);
/** Their content is no text for a reader. */
const SILENT_TAGS = new Set(['script', 'style', 'title', 'textarea', 'select', 'iframe', 'object']);
const LINK_SCHEME = /^(https?|mailto|tel):/i;

const findAddress = (href: string | undefined) => {
  const address = href?.trim() ?? '';
  return LINK_SCHEME.test(address) ? address : undefined;
};

/** White space counts as in HTML, but for line breaks: texts reach this point with theirs made. */
const tidy = (text: string) => text.replace(/[^\S\n\u00A0]+/g, ' ');

function trimBlock(block: HtmlRun[]): HtmlRun[] {
  const runs = block.filter(({ text }) => text !== '');
  const first = runs[0];
  const last = runs.at(-1);
  if (first) first.text = first.text.replace(/^[ \n]+/, '');
  if (last) last.text = last.text.replace(/[ \n]+$/, '');
  return runs.some(({ text }) => text.trim() !== '') ? runs : [];
}

/** The paragraphs of a text in HTML. Tags outside the short list above leave only their text. */
export function readHtml(html: string): HtmlRun[][] {
  const blocks: HtmlRun[][] = [[]];
  const open: { tag: string; href?: string }[] = [];
  let silentDepth = 0;

  const addText = (text: string) => {
    if (silentDepth > 0) return;
    const href = open.findLast((entry) => entry.href)?.href;
    const tags = open.map(({ tag }) => tag);
    const block = blocks.at(-1);
    const last = block?.at(-1);
    // The parser cuts a text at each entity.
    if (last && last.href === href && String(last.tags) === String(tags)) last.text += tidy(text);
    else block?.push({ text: tidy(text), tags, href });
  };

  const parser = new Parser({
    onopentag(tag, attributes) {
      if (SILENT_TAGS.has(tag)) silentDepth += 1;
      if (tag === 'br') addText('\n');
      if (BLOCK_TAGS.has(tag)) blocks.push([]);
      if (BLOCK_TAGS.has(tag) || INLINE_TAGS.has(tag)) {
        open.push({ tag, href: tag === 'a' ? findAddress(attributes.href) : undefined });
      }
      if (tag === 'li') addText('•\u00A0');
    },
    ontext: addText,
    onclosetag(tag) {
      if (SILENT_TAGS.has(tag)) silentDepth -= 1;
      if (BLOCK_TAGS.has(tag)) blocks.push([]);
      const index = open.findLastIndex((entry) => entry.tag === tag);
      if (index >= 0) open.splice(index, 1);
    },
  });
  parser.end(html);
  return blocks.map(trimBlock).filter((block) => block.length > 0);
}

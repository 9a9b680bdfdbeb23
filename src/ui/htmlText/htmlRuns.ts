/** A piece of text with the tags that it stands in, outermost first. */
export interface HtmlRun {
  text: string;
  tags: string[];
  /** Address of the link it belongs to. */
  href?: string;
}

const textLengthOf = (block: readonly HtmlRun[]) =>
  block.reduce((length, { text }) => length + text.length, 0);

/** What a reader sees counts, not the tags. */
export const getTextLength = (blocks: readonly HtmlRun[][]): number =>
  blocks.reduce((length, block) => length + textLengthOf(block), 0);

/** The beginning of a text. Never ends in the middle of a character that takes two places. */
export function cutHtml(blocks: readonly HtmlRun[][], length: number): HtmlRun[][] {
  let left = length;
  const cutRun = (run: HtmlRun): HtmlRun => {
    const text = run.text.slice(0, left).replace(/[\uD800-\uDBFF]$/, '');
    left -= run.text.length;
    return { ...run, text };
  };
  return blocks.flatMap((block) => {
    const runs = block.flatMap((run) => (left > 0 ? [cutRun(run)] : []));
    return runs.length > 0 ? [runs] : [];
  });
}

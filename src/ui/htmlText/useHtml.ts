import { useEffect, useState } from 'react';
import type { HtmlRun } from './htmlRuns';

type ReadHtml = (html: string) => HtmlRun[][];

let loaded: ReadHtml | undefined;

async function loadParser(): Promise<ReadHtml> {
  loaded ??= (await import('./readHtml')).readHtml;
  return loaded;
}

const toBlocks = (text: string): HtmlRun[][] =>
  text.trim() ? [[{ text: text.trim(), tags: [] }]] : [];

/**
 * The paragraphs of a text in HTML. The parser is large and most texts are plain, so it is fetched
 * with the first one that is not; until then that one is shown without its tags.
 */
export function useHtml(html: string): HtmlRun[][] {
  const [readHtml, setReadHtml] = useState(() => loaded);
  const isPlain = !/[<&]/.test(html);

  useEffect(() => {
    if (isPlain || readHtml) return;
    loadParser().then(
      (read) => setReadHtml(() => read),
      (error) => console.warn('A text is shown without its tags', error),
    );
  }, [isPlain, readHtml]);

  return readHtml ? readHtml(html) : toBlocks(html.replace(/<[^>]*>/g, ' '));
}

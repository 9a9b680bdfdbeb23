/*
 * Builds a small HTML page that shows the address given in the query. URLSearchParams decodes it
 * first, and the result is then escaped and placed as text in the page.
 */
import type { Answer } from './answer.ts';

const STYLE = `body { margin: 0; min-height: 100vh; display: grid; place-content: center; gap: 12px;
  padding: 24px; background: #100e12; color: #ebebeb; font: 18px/1.5 system-ui, sans-serif;
  text-align: center } p { margin: 0 } code { color: #34d5ec; overflow-wrap: anywhere }`;

const MARKS: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** Stands in for pages and apps of others, which the demo doesn't have: it names the address. */
export function showOpenedPage(rawQuery: string): Answer {
  const address = new URLSearchParams(rawQuery).get('address') ?? '';
  // The address comes from the request, so marks in it must stay text: "a<b" becomes "a&lt;b".
  // Escaping has to follow the decoding.
  const text = address.replace(/[&<>]/g, (mark) => MARKS[mark] ?? '');
  return {
    status: 200,
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'",
    },
    body: `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width">
<title>Opened by the app</title><style>${STYLE}</style>
<p>The app has left for</p><code>${text}</code>`,
  };
}

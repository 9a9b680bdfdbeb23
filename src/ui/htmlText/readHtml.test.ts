import { readHtml } from './readHtml';

/** Paragraphs as text, with the tags of each run in front of it. */
const show = (html: string) =>
  readHtml(html).map((block) =>
    block.map(({ text, tags, href }) => `${tags.join('.')}|${text}${href ? `>${href}` : ''}`),
  );

test.each([
  ['Plain &amp; simple', [['|Plain & simple']]],
  ['<p>One <b>bold</b></p>\n<p> two </p>', [['p|One ', 'p.b|bold'], ['p|two']]],
  ['line<br>break\nmade', [['|line\nbreak\nmade']]],
  ['<ul><li>a</li><li>b</li></ul>', [['li|•\u00A0a'], ['li|•\u00A0b']]],
  ['<p>never <b>closed', [['p|never ', 'p.b|closed']]],
  ['<font color=red>kept</font><img src=x onerror=alert(1)>', [['|kept']]],
  ['a<script>steal()</script><style>p{}</style>b', [['|ab']]],
])('%s', (html, blocks) => {
  expect(show(html)).toEqual(blocks);
});

test('only links to pages, mail and telephone are links', () => {
  const links = [
    'https://a.example/x',
    'mailto:a@b.c',
    'tel:123',
    ' JavaScript:alert(1)',
    'java\nscript:alert(1)',
    'intent://x',
    '/relative',
    '',
  ];
  const html = links.map((href) => `<a href="${href}">x</a>`).join('');
  expect(readHtml(html).flatMap((block) => block.map(({ href }) => href))).toEqual([
    'https://a.example/x',
    'mailto:a@b.c',
    'tel:123',
    ...Array(5).fill(undefined),
  ]);
});

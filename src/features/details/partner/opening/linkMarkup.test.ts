/*
 * Checks how readLinkMarkup splits texts: links with https are taken out, while plain http,
 * unclosed links and other brackets stay text.
 */
import { readLinkMarkup } from './linkMarkup';

test.each([
  [
    'I accept the [terms](https://a.example/t) and the [notice](https://a.example/n).',
    [
      'I accept the ',
      ['terms', 'https://a.example/t'],
      ' and the ',
      ['notice', 'https://a.example/n'],
      '.',
    ],
  ],
  [
    'My number (the [long] one) is passed on: [more](https://a.example/d)',
    ['My number (the [long] one) is passed on: ', ['more', 'https://a.example/d']],
  ],
  ['Old [page](http://a.example)', ['Old [page](http://a.example)']],
  ['Never closed [page](https://a.example', ['Never closed [page](https://a.example']],
  ['', []],
])('%s', (text, expected) => {
  const parts = readLinkMarkup(text);
  // Links become pairs of label and target, plain parts bare strings, so a row also shows which
  // parts are links.
  expect(parts.map((part) => (part.target ? [part.text, part.target] : part.text))).toEqual(
    expected,
  );
});

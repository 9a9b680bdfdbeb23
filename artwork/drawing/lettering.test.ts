import assert from 'node:assert/strict';
import { test } from 'node:test';
import { fitText } from './lettering.ts';

test('titles fill the room they have and keep their words', () => {
  const style = { font: 'tall', upperCase: true, leading: 0.9 } as const;
  for (const title of [
    'M',
    'The Tunnel Under Mill Street',
    'Najneobhospodarovávateľnejšieho',
    'a '.repeat(60),
  ]) {
    const lines = fitText(title, style, 800, 300, 200);
    assert.ok(lines.reduce((sum, { size }) => sum + size * 0.9, 0) <= 300.01);
    assert.ok(title.toLocaleUpperCase('sk').startsWith(lines.map(({ text }) => text).join(' ')));
  }
});

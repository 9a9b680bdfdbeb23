import { isSafeAddress } from './addresses';

test.each([
  ['https://tv.example/api', true],
  ['http://localhost:8787/middleware', true],
  ['http://10.0.2.2:8787', true],
  ['http://tv.example', false],
  ['http://localhost.evil.example', false],
  ['http://localhost:1@evil.example', false],
  ['https://tv.example@evil.example', false],
  ['ftp://tv.example', false],
  ['', false],
])('%s may receive tokens: %s', (address, safe) => {
  expect(isSafeAddress(address)).toBe(safe);
});

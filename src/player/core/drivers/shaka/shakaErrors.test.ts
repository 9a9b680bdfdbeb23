import { isFatal, isPassing, isWorthRepeating, toEngineError } from './shakaErrors';

const NETWORK = 1;
const RECOVERABLE = 1;
const ADDRESS = 'https://tv.example/secret';
const answer = (status: number) => ({ code: 1001, data: [ADDRESS, status] });

test.each`
  name                         | error                              | repeat   | passing  | fatal
  ${'no answer'}               | ${{ code: 1002, data: [ADDRESS] }} | ${true}  | ${true}  | ${false}
  ${'too slow an answer'}      | ${{ code: 1003, data: [ADDRESS] }} | ${true}  | ${true}  | ${false}
  ${'a server in trouble'}     | ${answer(503)}                     | ${true}  | ${true}  | ${false}
  ${'a missing part'}          | ${answer(404)}                     | ${false} | ${true}  | ${false}
  ${'a token that ran out'}    | ${answer(401)}                     | ${false} | ${false} | ${true}
  ${'a refusal'}               | ${answer(403)}                     | ${false} | ${false} | ${true}
  ${'an address that is over'} | ${answer(410)}                     | ${false} | ${false} | ${true}
`('$name', ({ error, repeat, passing, fatal }) => {
  const thrown = { category: NETWORK, severity: RECOVERABLE, ...error };
  expect([isWorthRepeating(thrown), isPassing(thrown), isFatal(thrown)]).toEqual([
    repeat,
    passing,
    fatal,
  ]);
  expect(JSON.stringify(toEngineError(thrown).record)).not.toContain('secret');
});

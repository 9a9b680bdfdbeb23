/*
 * Checks which empty rails keep their room, which rails are far from the view, and which have to
 * wait for those above. Rails are written as strings, one letter each, and all are 100 high, so
 * rail 2 of a full page spans 200 to 300. `settle` feeds such strings to `settleRails` one after
 * the other, since its answer depends on the state before.
 */
import {
  findFarRails,
  holdBack,
  NOTHING_SETTLED,
  type Phase,
  type Settled,
  settleRails,
} from './railPlaces';

const HEIGHT = 100;

/** "w": waiting, "f": filled, "e": empty. */
const PHASES: Record<string, Phase> = { w: 'waiting', f: 'filled', e: 'empty' };

const makeRails = (phases: string) =>
  [...phases].map((letter, index) => ({
    key: String(index),
    phase: PHASES[letter] as Phase,
    height: HEIGHT,
  }));

/** Lets the rails take one state after the other, as the page is drawn. */
function settle(states: string[], top: number): Settled {
  // Three rails fit: with `top` 0, the rail that starts at 300 is already out of view.
  const view = { top, bottom: top + 3 * HEIGHT };
  let settled = NOTHING_SETTLED;
  for (const phases of states) settled = settleRails(settled, makeRails(phases), view);
  return settled;
}

test.each([
  ['closes among others that wait', ['wwww', 'ewww'], 0, []],
  ['closes above tiles that appear with its answer', ['wwww', 'effw'], 0, []],
  ['keeps its room above tiles in view', ['fwff', 'feff'], 0, ['1']],
  ['closes below the last tiles in view', ['ffwwf', 'ffeef'], 0, []],
  ['closes above the view', ['wffff', 'effff'], 150, []],
  ['never had room', ['feff'], 0, []],
])('a rail without items %s', (_, states, top, gaps) => {
  // In the third case rail 1 was waiting and ends at 200, where rail 2, filled before and in view,
  // starts: it stays as a gap.
  expect(settle(states, top).gaps).toEqual(gaps);
});

test('a gap closes once it is out of view, and never opens again', () => {
  const rails = makeRails('feffff');
  const before = settle(['fwffff', 'feffff'], 0);
  const away = settleRails(before, rails, { top: 300, bottom: 600 });
  expect(away.gaps).toEqual([]);
  // Once closed, the rail has neither a gap nor a waiting phase to give it room, so scrolling back
  // changes nothing.
  expect(settleRails(away, rails, { top: 0, bottom: 300 })).toBe(away);
});

test('a page that changes no more is not drawn again', () => {
  for (const [phases, top] of [
    ['efefe', 0],
    ['feeff', 0],
    ['ffeff', 120],
  ] as const) {
    const settled = settle(['wwwww', phases], top);
    const view = { top, bottom: top + 3 * HEIGHT };
    // `toBe` matters: a new object with equal contents would count as a change.
    expect(settleRails(settled, makeRails(phases), view)).toBe(settled);
  }
});

test.each([
  [100, ['0', '5', '6', '7', '8']],
  [0, ['0', '1', '4', '5', '6', '7', '8']],
])('rails further away than %i are far', (reach, keys) => {
  // With a reach of 100 the near part is 150 to 450, so rail 4, from 400 on, is still near.
  const far = findFarRails(makeRails('ffffffeff'), [], { top: 250, bottom: 350 }, reach);
  expect([...far]).toEqual(keys);
});

test('rails wait for those above them, for a while', () => {
  const phases: Phase[] = ['filled', 'waiting', 'filled', 'empty'];
  expect(holdBack(phases, true)).toEqual(['filled', 'waiting', 'waiting', 'empty']);
  expect(holdBack(phases, false)).toEqual(phases);
});

/*
 * Checks the small helpers, mostly by tables of inputs and expected results: colours, test ids,
 * times, tags, browser names and tokens, and then two hooks. The device and the state of the
 * application come from the platform's fakes, and the clock of the time tests is set by fake
 * timers. Tokens are put together by `sign`, which also lets one token carry another.
 */
import { act, renderHook } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { readBrowserName } from './browserName';
import { rgbaToHex, withAlpha } from './colors';
import { createTestIDGetter } from './createTestIDGetter';
import { getCurrentDevice, getDeviceId } from './currentDevice';
import { stripHtmlTags } from './stripHtmlTags';
import { dateTimeText, getDurationString, timeDateText } from './timeTexts';
import { decodedToken, extractCleengDataFromCorvaneToken } from './tokens';
import { useOnActiveState } from './useOnActiveState';
import { usePrevious } from './usePrevious';

test.each([
  ['rgba(255, 0, 16, 1)', '#ff0010', '#ff001099'],
  ['rgba(255, 0, 16, 0.5)', '#ff001080', '#ff001099'],
  ['#1A1A1A', '#1a1a1a', '#1a1a1a99'],
  ['white', '#ffffff', '#ffffff99'],
  ['no colour', 'no colour', 'no colour'],
])('%s in hexadecimal and with an alpha of its own', (color, hexadecimal, lighter) => {
  // A full alpha is left out, while 0.5 becomes 80, since half of 255 rounds to 128. `withAlpha`
  // replaces the alpha a colour already has: 0.6 of 255 is 153, or 99 in hexadecimal. A text that
  // is no colour comes back unchanged.
  expect(rgbaToHex(color)).toBe(hexadecimal);
  expect(withAlpha(color, 0.6)).toBe(lighter);
});

test('test ids differ by part and place', () => {
  const getId = createTestIDGetter('packshot');
  expect(getId('title')).toBe('packshot_title');
  // A scope index of 0 has to appear too, so it must not be taken for a missing one.
  expect(getId('title', { scopeIndex: 0, index: 12 })).toBe('packshot_title_0_12');
});

describe('times', () => {
  // Months count from 0, so 2 is March, the "03" of the expected texts.
  const at = (day: number, hours: number, minutes = 0) => new Date(2026, 2, day, hours, minutes);
  // Today is the 5th for all these tests; the range texts compare their start with this clock.
  beforeEach(() => void jest.useFakeTimers({ now: at(5, 12) }));
  afterEach(() => void jest.useRealTimers());

  // Only the second row shows its day. The third asks for the hours alone, and the fourth is on
  // air, so its start on the day before goes unsaid. On the 12-hour clock 0:05 turns into 12:05
  // AM, because a remainder of 0 is written as 12.
  test.each([
    [at(5, 20), at(5, 21, 30), false, false, false, '20:00 - 21:30'],
    [at(6, 0, 5), at(6, 12), true, false, false, '06.03. 12:05 AM - 12:00 PM'],
    [at(6, 20), at(6, 21), false, false, true, '20:00 - 21:00'],
    [at(4, 23), at(5, 13), false, true, false, '23:00 - 13:00'],
  ])('%s to %s', (start, end, is12HourClock, isLive, isOnlyHours, text) => {
    expect(timeDateText(start, end, is12HourClock, false, isLive, true, isOnlyHours)).toBe(text);
  });

  test('the player tells the day of what is not from today', () => {
    // The start is that of the row on air above, but this text takes no word on what is live, so
    // the day appears.
    expect(dateTimeText(at(4, 23), at(5, 1), false)).toBe('04.03. 23:00 - 01:00');
  });

  // Minutes are rounded before they are split into hours: 3599 seconds make 60 minutes and so
  // "1:0", never "0:60". 20 seconds would round to 0 and are raised to 1.
  test.each([
    [undefined, ''],
    [20, '0:1'],
    [3599, '1:0'],
    [5400, '1:30'],
  ])('a duration of %s seconds', (seconds, text) => {
    // The space in front shows that the translated text is trimmed.
    const t = (_key: string, { hours, minutes }: Record<string, unknown> = {}) =>
      ` ${hours}:${minutes}`;
    expect(getDurationString(seconds, t)).toBe(text);
  });
});

// `&amp;` stays as it is, while `&nbsp;` goes without leaving a space. In the second row
// everything from the first "<" to the next ">" counts as one tag, so the "b" between them is lost
// as well.
test.each([
  ['<b class="x">Bold</b> &amp;&nbsp;more', 'Bold &amp;more'],
  ['a < b <i>c</i>', 'a c'],
  ['left <open', 'left '],
])('%s without its tags', (text, plain) => expect(stripHtmlTags(text)).toBe(plain));

const CHROME =
  'Mozilla/5.0 (X11) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0 Safari/537.36';
// Opera and Edge name Chrome in their agents too, so their own marks must win over it. An agent
// with no known mark gets the name passed as the second argument.
test.each([
  [CHROME, { name: 'Chrome' }],
  [`${CHROME} OPR/106.0`, { name: 'Opera' }],
  [`${CHROME} Edg/121.0`, { name: 'Edge', version: '121' }],
  [`${CHROME} EdgA/120.0`, { name: 'Edge', version: '120' }],
  [`${CHROME} Edge/18.1`, { name: 'Edge', version: '18' }],
  ['Mozilla/5.0 (Windows NT 10.0; Trident/7.0; rv:11.0) like Gecko', { name: 'IE', version: '11' }],
  ['Something else', { name: 'Netscape' }],
])('%s', (agent, name) => expect(readBrowserName(agent, 'Netscape')).toEqual(name));

/**
 * Only the middle part is ever read, so the outer two can be any text. This encoding has no
 * padding and writes "-" and "_", which the reader turns back before decoding.
 */
const sign = (claims: object) =>
  `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;

test('the token of the CMS carries that of the subscriptions', () => {
  const rest = { id: 7, profileId: '', token: '', refreshToken: '' };
  const customer = { customerId: 1, publisherId: 2 };
  // The "Ž" takes two bytes in UTF-8, so the name survives only if the decoded bytes are joined
  // into characters again.
  const carry = (claims: object) =>
    sign({ ...rest, username: 'Žofia?>@a.test', externalToken: sign(claims) });
  expect(extractCleengDataFromCorvaneToken(carry({ ...customer, exp: 99 }))).toEqual({
    cleengToken: sign({ ...customer, exp: 99 }),
    expirationTimestamp: 99,
    email: 'Žofia?>@a.test',
  });
  // Here the outer token is complete and the inner one lacks `exp`, so the error names the inner
  // shape.
  expect(() => extractCleengDataFromCorvaneToken(carry(customer))).toThrow("'DecodedCleengToken'");
});

// "no token" has no second part, "%%%" can't be decoded, and the last one decodes to a text that
// is not JSON. All end as undefined in `decodeBase64Token`, so the same error about the shape
// follows.
test.each(['', 'no token', 'a.%%%.b', `a.${btoa('secret text')}.b`])(
  'an unreadable token is refused without being quoted: %s',
  (token) => {
    expect(() => decodedToken(token)).toThrow("Connot create 'DecodedToken'");
    expect(() => decodedToken(token)).not.toThrow(/secret/);
  },
);

test('a phone is registered under its own id and name', async () => {
  expect(await getDeviceId()).toBe('test-device');
  expect(await getCurrentDevice()).toMatchObject({ name: 'Pixel 7', platform: 'android' });
});

test('the action of the latest drawing runs when the viewer comes back', () => {
  const heard: string[] = [];
  const { rerender } = renderHook(
    ({ isWanted, name }: { isWanted: boolean; name: string }) =>
      useOnActiveState(isWanted, () => heard.push(name)),
    { initialProps: { isWanted: true, name: 'first' } },
  );
  const leaveAndReturn = () =>
    act(() => {
      fakes.appState.set('background');
      fakes.appState.set('active');
    });
  // The hook subscribes once, on mounting, yet must call the action of this later drawing.
  rerender({ isWanted: true, name: 'second' });
  leaveAndReturn();
  rerender({ isWanted: false, name: 'third' });
  leaveAndReturn();
  expect(heard).toEqual(['second']);
});

test('an earlier value is that of the drawing before, or the latest worth remembering', () => {
  const { result, rerender } = renderHook(
    ({ id }: { id?: string }) => [
      usePrevious(id),
      usePrevious(id, (_, next) => next !== undefined),
    ],
    { initialProps: { id: 'a' } as { id?: string } },
  );
  const seen = [result.current];
  // The two undefined values in a row tell the hooks apart: at "c" the plain one gives undefined,
  // while the other still holds "b".
  for (const id of ['b', undefined, undefined, 'c']) {
    rerender({ id });
    seen.push(result.current);
  }
  expect(seen).toEqual([
    [undefined, undefined],
    ['a', 'a'],
    ['b', 'b'],
    [undefined, 'b'],
    [undefined, 'b'],
  ]);
});

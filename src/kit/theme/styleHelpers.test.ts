/*
 * Checks the font, corner radius, margin and width bucket helpers as different platforms get them.
 * The helpers read their platform from build values when their modules load, so each platform gets
 * its own isolated copy, loaded once at the top and used by all the tests below. State set in one
 * copy, such as the tablet register, lasts until a test sets it back.
 */
import type * as BoxStyles from './boxStyles';
import { bucketOfWidth, isInCorrectBucket } from './breakpoints';
import type * as GetFont from './getFont';
import { mockTheme } from './mockTheme';

type Helpers = typeof GetFont & typeof BoxStyles & { setTablet: (isTablet: boolean) => void };

/** The helpers as a build for another platform loads them. */
function helpersOn(platform: string, factor: string): Helpers {
  // The callback below runs synchronously, so this is filled before the return; the compiler can't
  // see that, hence the cast there.
  let helpers: Helpers | undefined;
  jest.isolateModules(() => {
    // Unlike `jest.mock`, `doMock` isn't hoisted, so it can use the arguments. It has to come
    // before the `require` calls, or the helpers would load with the real build values.
    jest.doMock('../runtime/buildValues', () => ({
      platform,
      factor,
      engine: 'engine-rn',
      isWebBased: false,
    }));
    // Taken from the same isolated registry as the helpers, so `setTablet` changes the register
    // that this copy reads and no other.
    const { IsTablet } = require('../runtime/runtimeGlobals');
    helpers = { ...require('./getFont'), ...require('./boxStyles'), setTablet: IsTablet.set };
  });
  return helpers as Helpers;
}

const theme = mockTheme();
const android = helpersOn('android', 'mobile');
const ios = helpersOn('ios', 'mobile');
const web = helpersOn('web', 'browser');

describe('getFont', () => {
  test('asks for a weight by font name on Android and by number on iOS', () => {
    expect(android.getFont(theme, 'h4')).toEqual({
      fontFamily: 'HK Grotesk Bold',
      fontSize: 16,
      fontWeight: 'normal',
      letterSpacing: 0,
      fontStyle: 'normal',
      textTransform: 'none',
      lineHeight: 21,
    });
    // With `true` as the third argument the line height is left out altogether, not set to
    // undefined.
    expect(android.getFont(theme, 'h4', true)).not.toHaveProperty('lineHeight');
    expect(ios.getFont(theme, 'h4')).toMatchObject({ fontFamily: 'HK Grotesk', fontWeight: '700' });
  });

  test.each([
    ['Some Font', '450', 'Some Font Regular'],
    ['GT Super Display', '300', 'GT Super Display'],
  ])('%s of weight %s is the font "%s"', (family, weight, fontFamily) => {
    // Weight 450 has no name of its own here and ends as "Regular", while GT Super Display at 300
    // is asked for by the bare family name.
    const fonts = { S: { h1: { family, weight } } };
    expect(android.getFont({ fonts }, 'h1')).toMatchObject({ fontFamily, fontWeight: 'normal' });
  });

  test('gives browsers the sizes of all widths', () => {
    const font = web.getFont(theme, 'h2');
    expect(font).toMatchObject({
      fontSize: '32px',
      '@media (maxWidth: 800px)': { fontSize: '24px', lineHeight: '32px' },
      '@media (minWidth: 801px) and (maxWidth: 1200px)': { fontSize: '24px', lineHeight: '28px' },
    });
  });

  test('takes the tablet sizes once the register says so', () => {
    expect(android.getFont(theme, 'hero').fontSize).toBe(34);
    // The same theme and variant gave 34 a moment ago, so a kept result must not outlive a change
    // of the register.
    android.setTablet(true);
    expect(android.getFont(theme, 'hero').fontSize).toBe(48);
    // The later tests share this copy of the helpers and expect phone sizes.
    android.setTablet(false);
  });

  test('is empty without fonts, and for a variant that the theme lacks', () => {
    expect(android.getFont(undefined, 'h1')).toEqual({});
    expect(android.getFont({ backgroundImageUri: 'a.jpg' }, 'h1')).toEqual({});
    expect(android.getFont(theme, 'error')).toEqual({});
  });

  test('gives the same record until the theme changes', () => {
    const other = mockTheme();
    expect(android.getFont(theme, 'body1')).toBe(android.getFont(theme, 'body1'));
    expect(android.getFont(other, 'body1')).not.toBe(android.getFont(theme, 'body1'));
  });
});

// Zero depends on its form: the text '0px' is a radius of 0, but the number 0 counts as no radius
// and gives an empty record, as null and unreadable text do. The web copy keeps '8px' as text
// where Android turns it into 8.
test.each([
  [android, '8px', 8],
  [android, 12, 12],
  [android, '0px', 0],
  [android, 0, undefined],
  [android, null, undefined],
  [android, 'round', undefined],
  [web, '8px', '8px'],
])('corner radius %#: %p', ({ getBorderRadius }, value, borderRadius) => {
  const elements = { 'generalTile-cornerRadius': { value } };
  expect(getBorderRadius(elements, 'generalTile-cornerRadius')).toEqual(
    borderRadius === undefined ? {} : { borderRadius },
  );
  expect(getBorderRadius(undefined, 'generalTile-cornerRadius')).toEqual({});
});

test('getMargins', () => {
  expect(android.getMargins('padding', 10, true)).toEqual({ paddingLeft: 10, paddingRight: 10 });
  expect(android.getMargins()).toMatchObject({
    marginLeft: '4%',
    '@media (max-width: 800px)': { marginLeft: 20, marginRight: 20 },
  });
});

test('width buckets', () => {
  const widths = [800, 801, 1200, 1201, 1600, 1601, 5000];
  // Upper bounds belong to the lower bucket: 800 is still small and 801 medium, 1200 medium and
  // 1201 large, 1600 large and 1601 xl.
  expect(widths.map(bucketOfWidth)).toEqual([
    'small',
    'medium',
    'medium',
    'large',
    'large',
    'xl',
    'xl',
  ]);
  expect(() => isInCorrectBucket(100, {}, { minWidth: 5 })).toThrow(
    'missing either "minWidth" or "maxWidth"',
  );
});

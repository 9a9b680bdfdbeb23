/*
 * Runs the PIN provider, a page and a tile together on fake timers, typing into the dialog as a
 * viewer would. `Page` and `Tile` put the latest result of their hook into `page` and `tile`,
 * which the tests read after each step. `open` mounts everything and `enter` types a PIN; both
 * wait until promises and due timers have run. Wrong tries outlive an unmounted dialog, so a test
 * must not leave any behind.
 */
import '@/platform/testing';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UserDataProvider } from '../../clients/dataClients';
import type { Asset } from '../../guards/asset';
import { createProfile } from '../../guards/profile';
import { setCrashReporter } from '../../runtime/reportFailure';
import type { Features } from '../../settings/AppSettingsData';
import { createPage, KitHost } from '../../testing/KitHost';
import { PinProtectionProvider } from './PinProtectionProvider';
import { useAssetBlockers } from './useAssetBlockers';
import { useAssetPinControl } from './useAssetPinControl';

const MINUTE = 60_000;
const BLOCK = 2 * MINUTE;
const WRONG = 'Incorrect PIN. Please try again.';
const BLOCKED = 'Too many incorrect PINs. Please try again in 2 minutes.';
const FAILED = 'We ran into a problem. We’re sorry.';

/**
 * Minutes for each scope: after one PIN the adult scope closes at 5 and the age scope at 10, so a
 * test can catch the moment between.
 */
const FEATURES = {
  pinProtection: { enabled: true, scope: { ageControl: 10, adultControl: 5 } },
} as Features;
const CHILD = createProfile({ id: 'boris', age: 12 });
const USER = { id: 7 };
const ADULT = {
  id: 'film',
  type: 'movie',
  isAdult: true,
  ageClassification: { rating: '18+' },
} as Asset;
const FOR_ALL = { id: 'cartoon', type: 'movie' } as Asset;

let page: ReturnType<typeof useAssetPinControl>;
let tile: ReturnType<typeof useAssetBlockers>;

function Page({ asset }: { asset: Asset }) {
  page = useAssetPinControl({ asset, goBackAfterActivation: false });
  return null;
}

function Tile() {
  tile = useAssetBlockers({ asset: ADULT });
  return null;
}

const validatePin = jest.fn(async (pin: string) => ({ isPinCodeValid: pin === '0042' }));
const client = { fetchUser: async () => USER, validatePin };

beforeEach(() => {
  // `Date.now()` moves with the fake timers, so windows reckoned from the clock and the timers
  // that end them agree.
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 20) });
  validatePin.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * Even a duration of 0 runs pending promises and timers of 0 ms, such as the one that closes the
 * dialog after the page is left.
 */
const wait = (duration = 0) => act(() => jest.advanceTimersByTimeAsync(duration));

/**
 * `user: null` stays null, since a default replaces `undefined` only.
 */
async function open({ asset = ADULT, user = USER as typeof USER | null } = {}) {
  const here = createPage();
  const draw = (viewer: typeof USER | null) => (
    <KitHost page={here} features={FEATURES} user={viewer} profile={CHILD}>
      <UserDataProvider client={client}>
        <PinProtectionProvider>
          <Tile />
          <Page asset={asset} />
        </PinProtectionProvider>
      </UserDataProvider>
    </KitHost>
  );
  const view = render(draw(user));
  await wait();
  /** As after a visit to another page. */
  const comeBack = async (viewer: typeof USER | null) => {
    // The page must be drawn once while unfocused: only then does its effect note that the viewer
    // has gone to sign in.
    here.navigation.isFocused = () => false;
    view.rerender(draw(viewer));
    await wait();
    here.navigation.isFocused = () => true;
    view.rerender(draw(viewer));
    await wait();
  };
  return { ...view, comeBack, log: here.log };
}

const findDigit = (index: number) => screen.getByTestId(`text-input-${index}`);
const isOpen = () => screen.queryByTestId('text-input-0') !== null;
const readDigits = () => [0, 1, 2, 3].map((index) => findDigit(index).props.value).join('');

async function enter(pin: string) {
  for (const [index, digit] of [...pin].entries()) fireEvent.changeText(findDigit(index), digit);
  await wait();
  // State changed in the first turn may start effects with promises or timers of their own, which
  // need a second.
  await wait();
}

test('a locked page asks for the PIN, which opens the page and its tiles for a time', async () => {
  const { log } = await open();
  expect(screen.getByText(/^This content is marked as adult content/)).toBeTruthy();
  expect(page).toMatchObject({ hasAgeBlocker: true, hasAdultBlocker: true });
  await enter('0042');
  // The PIN goes out as typed; as a number it would be 42 and lose its zeros.
  expect(validatePin.mock.calls).toEqual([['0042']]);
  expect(isOpen()).toBe(false);
  expect(page).toMatchObject({ hasAgeBlocker: false, hasAdultBlocker: false });
  expect(tile.hasAdultBlocker).toBe(false);
  expect(log).toEqual([]);

  // A window is over at its very end: 5 minutes after the PIN the adult scope is locked, while the
  // age scope has 5 left.
  await wait(5 * MINUTE);
  expect(tile).toEqual({ hasAgeBlocker: false, hasAdultBlocker: true });
  // Asked for by itself once only: a film that is running isn't interrupted.
  expect(isOpen()).toBe(false);

  // `void` keeps `act` from waiting for a promise that settles only once the dialog is answered or
  // closed.
  await act(async () => void page.triggerPinControl().catch(() => {}));
  expect(isOpen()).toBe(true);
});

test('a viewer who closes the dialog is led back and stays locked out', async () => {
  const { log } = await open();
  fireEvent.press(screen.getByTestId('modal_close_button'));
  await wait();
  expect(isOpen()).toBe(false);
  expect(log).toEqual([['goBack']]);
  expect(page.hasAdultBlocker).toBe(true);
});

test('what is for everybody asks for nothing', async () => {
  await open({ asset: FOR_ALL });
  // `act` awaits the call, so this also shows that it resolves without any dialog.
  await act(() => page.triggerPinControl());
  expect(isOpen()).toBe(false);
});

test('a viewer without an account is asked to sign in', async () => {
  const { log } = await open({ user: null });
  expect(isOpen()).toBe(false);
  expect(screen.getByTestId('blocked_modal_title')).toHaveTextContent('Sign in');
  fireEvent.press(screen.getByTestId('blocked_modal_button_cancel'));
  expect(log).toEqual([['goBack']]);
});

test('a viewer who comes back from signing in is asked for the PIN, and any other to sign in again', async () => {
  const { comeBack } = await open({ user: null });
  const press = () => fireEvent.press(screen.getByTestId('blocked_modal_button_confirm'));
  press();
  await comeBack(null);
  // `getByTestId` throws when the button is missing, so this press also checks that the viewer is
  // asked to sign in.
  press();
  expect(isOpen()).toBe(false);
  await comeBack(USER);
  expect(isOpen()).toBe(true);
});

test('three wrong PINs block the entry, and a dialog opened anew gives no new tries', async () => {
  const first = await open();
  for (const pin of ['1111', '2222']) {
    await enter(pin);
    expect(screen.getByText(WRONG)).toBeTruthy();
    expect(readDigits()).toBe('');
  }
  // Two tries are used up here; the next dialog takes just one more wrong PIN to reach the limit
  // of three.
  first.unmount();

  const second = await open();
  await enter('3333');
  expect(screen.getByText(BLOCKED)).toBeTruthy();
  expect(findDigit(0).props.editable).toBe(false);
  second.unmount();

  await open();
  expect(screen.getByText(BLOCKED)).toBeTruthy();
  // Mounting anew moves the clock by 0 ms, so the whole block since the third wrong PIN passes
  // here.
  await wait(BLOCK);
  expect(screen.queryByText(BLOCKED)).toBeNull();
  // Two wrong PINs and then the right one get through only if the count began again at zero after
  // the block.
  await enter('1111');
  await enter('2222');
  await enter('0042');
  expect(isOpen()).toBe(false);

  // The accepted one has cleared the count.
  await wait(10 * MINUTE);
  // Ten minutes is the longer of the two windows, so the page is locked again and the trigger
  // opens the dialog.
  await act(async () => void page.triggerPinControl().catch(() => {}));
  await enter('1111');
  // Had the two wrong PINs before the accepted one still counted, this would be the third and show
  // `BLOCKED`.
  expect(screen.getByText(WRONG)).toBeTruthy();
  await enter('0042');
});

test('without a network the check fails at once, and is not sent later', async () => {
  // By default React Query holds a mutation back while offline and sends it on reconnecting; the
  // single call expected below rules that out.
  onlineManager.setOnline(false);
  await open();
  validatePin.mockRejectedValueOnce(new Error('No network'));
  await enter('0042');
  expect(screen.getByText(FAILED)).toBeTruthy();
  onlineManager.setOnline(true);
  await wait();
  expect(validatePin).toHaveBeenCalledTimes(1);
});

test('a check that fails is told and counts no try; the report is free of the PIN', async () => {
  const recordError = jest.fn();
  setCrashReporter({ recordError });
  await open();
  // Four failures, one more than the wrong PINs that block, so counting them would lock the entry
  // before the loop ends.
  for (let tries = 0; tries < 4; tries += 1) {
    // The PIN stands in the message on purpose, so that a report passing the error on unchanged
    // would fail the check below.
    validatePin.mockRejectedValueOnce(new Error('GET /pin/0042 failed'));
    await enter('0042');
    expect(screen.getByText(FAILED)).toBeTruthy();
    expect(readDigits()).toBe('');
  }
  expect(recordError).toHaveBeenCalledTimes(4);
  const [[reported]] = recordError.mock.calls;
  expect(`${reported.message} ${reported.stack} ${reported.cause}`).not.toContain('0042');
  // The reporter is set for the whole module and would otherwise still be there for later tests.
  setCrashReporter(undefined);
  await enter('0042');
  expect(isOpen()).toBe(false);
});

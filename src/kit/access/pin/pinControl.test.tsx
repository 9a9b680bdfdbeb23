/*
 * Runs usePinControl inside the settings and store providers under faked time, and checks what a
 * caller sees of it: which scopes a PIN opens and for how long, what a change of profile does, and
 * how the promise of openPinControl ends. The draw helper mounts the hook together with the store
 * and the settings, so that a test can change those and then read the control again. The table at
 * the end needs no hook and calls isAboveAge directly.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ApplicationStoreProvider, useStore } from '../../clients/store/mobileStore';
import { createProfile } from '../../guards/profile';
import {
  AppSettingsDataProvider,
  type ServiceConfig,
  useAppSettingsData,
} from '../../settings/AppSettingsData';
import { isAboveAge } from './assetRules';
import { usePinControl } from './usePinControl';

const MINUTE = 60_000;
const ANNA = createProfile({ id: 'anna', age: 40 });
const BORIS = createProfile({ id: 'boris', age: 12 });

// Date and timers are both faked, so setSystemTime can move the clock while the timers stay where
// they are.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 20) }));
afterEach(() => jest.useRealTimers());

const Host = ({ children }: { children: ReactNode }) => (
  <AppSettingsDataProvider>
    <ApplicationStoreProvider>{children}</ApplicationStoreProvider>
  </AppSettingsDataProvider>
);

function draw(pinProtection: object) {
  const hook = renderHook(
    () => ({ pin: usePinControl(), store: useStore(), settings: useAppSettingsData() }),
    { wrapper: Host },
  );
  // Only the part of the configuration that PIN protection needs is filled in, hence the cast.
  const data = { features: { pinProtection } } as unknown as ServiceConfig;
  act(() => hook.result.current.settings.setServiceConfigData({ data, isLoading: false }));
  return hook.result;
}

/**
 * Minutes for which a PIN opens each scope. With 0 a scope is closed even right after the PIN.
 */
const SCOPES = { ageControl: 5, adultControl: 30, profileManagement: 0 };
const BOTH = ['ageControl', 'adultControl'];
/**
 * The order matters: the arrays of six answers below follow it place by place.
 */
const QUESTIONS = [['ageControl'], ['adultControl'], BOTH, ['profileManagement'], ['other'], []];

test('a PIN opens each scope for its own time, and the function changes with its answers', () => {
  const result = draw({ enabled: true, scope: SCOPES });
  const ask = () => QUESTIONS.map((scopes) => result.current.pin.arePinScopesValidated(scopes));
  const NONE = [false, false, false, false, false, false];
  expect(ask()).toEqual(NONE);
  act(() => result.current.pin.updateLastValidationTime());
  expect(ask()).toEqual([true, true, true, false, false, false]);
  // A scope without a time of its own is passed over beside a listed one, but asked for alone it
  // is closed.
  expect(result.current.pin.arePinScopesValidated(['adultControl', 'other'])).toBe(true);

  const first = result.current.pin.arePinScopesValidated;
  // One millisecond before the 5 minutes are over the function is still the same object. The next
  // millisecond closes ageControl and brings a new one, by which readers notice the change.
  act(() => jest.advanceTimersByTime(5 * MINUTE - 1));
  expect(result.current.pin.arePinScopesValidated).toBe(first);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.pin.arePinScopesValidated).not.toBe(first);
  // BOTH is closed although adultControl is still open: one expired scope is enough.
  expect(ask()).toEqual([false, true, false, false, false, false]);

  // A viewer who sets the clock back gains nothing.
  jest.setSystemTime(Date.now() - 60 * MINUTE);
  expect(ask()).toEqual([false, true, false, false, false, false]);
  // The timers have run 5 minutes so far, and 25 more make the 30 of adultControl, whatever the
  // clock says.
  act(() => jest.advanceTimersByTime(25 * MINUTE));
  expect(ask()).toEqual(NONE);
  // With the last scope closed no timer may be left running.
  expect(jest.getTimerCount()).toBe(0);
});

test('another profile finds all closed, also after a change back', () => {
  const result = draw({ enabled: true, scope: SCOPES });
  const isOpen = () => result.current.pin.arePinScopesValidated(BOTH);
  const choose = (profile: typeof ANNA) =>
    act(() => result.current.store.setSelectedUserProfile(profile));
  choose(ANNA);
  act(() => result.current.pin.updateLastValidationTime());
  expect(isOpen()).toBe(true);
  choose(BORIS);
  expect(isOpen()).toBe(false);
  // No time has passed since the PIN, so only the change of profile can have closed the scopes.
  choose(ANNA);
  expect(isOpen()).toBe(false);
});

test('one opening at a time: the next one refuses it and inherits nothing from it', async () => {
  const result = draw({ enabled: true, scope: SCOPES });
  const onModalClose = jest.fn();
  const log: unknown[] = [];
  // Logs how each opening ends. The async act lets the promise callbacks run before the next
  // expectation.
  const open = (...inputs: Parameters<typeof result.current.pin.openPinControl>) =>
    act(async () => {
      result.current.pin.openPinControl(...inputs).then(
        (pin) => log.push(pin),
        (reason) => log.push(['refused', reason]),
      );
    });
  await open(null, { message: 'For adults', onModalClose });
  expect(result.current.pin).toMatchObject({
    isPinControlVisible: true,
    profileWithPin: null,
    pinControlProps: { message: 'For adults' },
  });
  await open(BORIS);
  expect(log).toEqual([['refused', undefined]]);
  // The message and the onModalClose of the refused opening are gone too.
  expect(result.current.pin).toMatchObject({ profileWithPin: BORIS, pinControlProps: undefined });

  // The answer false means that the control has closed the dialog itself, as this opening brought
  // no onModalClose.
  await act(async () => expect(result.current.pin.handlePinSubmit(42)).toBe(false));
  expect(log).toEqual([['refused', undefined], 42]);
  expect(result.current.pin).toMatchObject({ isPinControlVisible: false, profileWithPin: null });

  // An opener with a way of its own to close keeps the dialog until then.
  await open(null, { onModalClose });
  // The answer true leaves the closing to the opener. Its promise has its PIN already, while the
  // dialog is still visible.
  await act(async () => expect(result.current.pin.handlePinSubmit(42)).toBe(true));
  expect(result.current.pin.isPinControlVisible).toBe(true);
  await act(async () => result.current.pin.closePinControl());
  expect(result.current.pin.isPinControlVisible).toBe(false);
  expect(log).toEqual([['refused', undefined], 42, 42]);
});

test('where no PIN protects anything, an opening ends at once and opens no scope', async () => {
  const result = draw({ enabled: false, scope: SCOPES });
  await expect(result.current.pin.openPinControl()).resolves.toBeUndefined();
  expect(result.current.pin.isPinControlVisible).toBe(false);
  expect(result.current.pin.arePinScopesValidated(BOTH)).toBe(false);
});

// The first digits in a text count, so "18+" is 18 and locks at 12. "PG" has none: that is open at
// 12, while age 0 needs a known rating of 0.
test.each([
  [12, 16, true],
  [12, 12, false],
  [12, '16', true],
  [12, '18+', true],
  [12, '6+', false],
  [12, 'PG', false],
  [12, undefined, false],
  [0, 0, false],
  [0, '0', false],
  [0, 6, true],
  [0, undefined, true],
  [0, '', true],
  [null, 18, false],
])('a profile of %p and a rating of %p: locked %p', (age, rating, isLocked) => {
  const asset = { ageClassification: { rating } } as Parameters<typeof isAboveAge>[0];
  expect(isAboveAge(asset, { age })).toBe(isLocked);
  expect(isAboveAge(asset, null)).toBe(false);
});

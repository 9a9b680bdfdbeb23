/*
 * Runs the PIN entry and its dialog against a fake clock and the app manager's storage. `show`
 * renders an entry and waits until a stored block has been read, `enter` types a PIN and lets its
 * check finish, and `digits` reads back what the boxes hold. The cases go from typing through the
 * outcomes of a check to the block, its stored end and callers that handle failures themselves.
 * Since storage outlives a single test, a block left by one would lock the entry of the next, so
 * it is removed before each.
 */
import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { STORAGE_KEYS } from '@/base/storage';
import { createNoNetworkError } from '@/models/failures/failureKinds';
import { appManager } from '@/state/manager';
import { PinInput } from './PinInput';
import { PinInputModal } from './PinInputModal';
import type { PinInputProps, PinValidationResult } from './types';

/**
 * Months count from zero, so this is 1 June 2026, 20:00 UTC.
 */
const NOW = Date.UTC(2026, 5, 1, 20);
/**
 * Two minutes. It has to match `PIN_BLOCKED_TIME`, because the tests compare stored ends to the
 * millisecond.
 */
const BLOCK = 120_000;
const WRONG = { errorMessage: 'Wrong PIN' };
const BLOCKED_TITLE = 'SETTINGS.PARENTAL_PIN_BLOCKED_TITLE';
const storage = appManager.getStorage();
/**
 * The mock sits on the prototype, so it records focus calls from whichever box they come.
 */
const { focus } = (TextInput as unknown as { prototype: { focus: jest.Mock } }).prototype;

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  await storage.removeItem(STORAGE_KEYS.PIN_BLOCKED);
});
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets pending promises settle, so even a wait of 0 completes storage reads
 * and checks without moving the clock.
 */
const wait = (duration = 0) => act(() => jest.advanceTimersByTimeAsync(duration));

/**
 * `inputs` win over the defaults. A test that passes its own `pinValidateFunction` must look at
 * that one, since the mock returned here is then never called.
 */
async function show(inputs: Partial<PinInputProps> = {}) {
  const onPinSuccess = jest.fn();
  const pinValidateFunction = jest.fn<PinValidationResult, [string]>(() => WRONG);
  const props = { header: 'PIN', onPinSuccess, pinValidateFunction, ...inputs };
  const view = render(<PinInput {...props} />);
  await wait();
  return { ...view, props, onPinSuccess, pinValidateFunction };
}

const box = (index: number) => screen.getByTestId(`pin_input_${index}`);
/**
 * Throws while a block hides the boxes, because `getByTestId` finds none.
 */
const digits = () => [0, 1, 2, 3].map((index) => box(index).props.value).join('');
const typeInto = (index: number, text: string) => fireEvent.changeText(box(index), text);

async function enter(pin: string) {
  for (const [index, digit] of [...pin].entries()) typeInto(index, digit);
  await wait();
}

const readBlockEnd = async () => (await storage.getItem(STORAGE_KEYS.PIN_BLOCKED)).data;

describe('typing', () => {
  // Each row lists the box and the text it reports, in order, and then the digits expected in all
  // boxes together. No row gets to four digits, so no check starts and empties the entry.
  test.each<[string, [number, string][], string]>([
    [
      'fills the boxes from the left',
      [
        [3, '7'],
        [1, '8'],
      ],
      '78',
    ],
    [
      'ignores all but digits',
      [
        [0, 'a'],
        [0, '1 '],
        [0, '٣'],
        [0, '5'],
      ],
      '5',
    ],
    [
      'takes digits that come faster than the focus',
      [
        [0, '1'],
        [0, '12'],
        [0, '123'],
      ],
      '123',
    ],
    [
      'takes a digit typed into a full box',
      [
        [0, '1'],
        [1, '2'],
        [0, '12'],
      ],
      '122',
    ],
    [
      'takes the same digit twice in one box',
      [
        [0, '1'],
        [0, '11'],
      ],
      '11',
    ],
    ['takes a pasted PIN', [[0, '123']], '123'],
  ])('%s', async (_name, texts, expected) => {
    await show();
    for (const [index, text] of texts) typeInto(index, text);
    expect(digits()).toBe(expected);
  });

  // The key goes to box 0 although the last digit stands in box 1: "12" must become "1".
  test('backspace takes the last digit, whichever box has the focus', async () => {
    await show();
    typeInto(0, '1');
    typeInto(1, '2');
    fireEvent(box(0), 'keyPress', { nativeEvent: { key: 'Backspace' } });
    expect(digits()).toBe('1');
  });
});

test('checks the whole PIN once and reports that it was accepted', async () => {
  const pinValidateFunction = jest.fn(async () => null);
  const { onPinSuccess } = await show({ pinValidateFunction });
  await enter('1234');
  // Comparing the whole call list proves two things at once: there was one check, and it got the
  // joined digits.
  expect(pinValidateFunction.mock.calls).toEqual([['1234']]);
  expect(onPinSuccess).toHaveBeenCalledTimes(1);
});

test('takes no changes while a PIN is being checked', async () => {
  // A promise that never settles keeps the entry loading for the rest of the test.
  await show({ pinValidateFunction: () => new Promise(() => {}) });
  await enter('1234');
  fireEvent(box(3), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  typeInto(0, '19');
  expect(digits()).toBe('1234');
});

const NETWORK_FAILURE = { errorMessage: 'Offline', noInternet: true };

// Each row fails in another way, by a returned failure or by a rejection, down to one with
// `undefined`. The server's own text for status 500 must not reach the viewer. One failure per row
// stays below the number of tries that blocks.
test.each<[string, () => unknown, string]>([
  ['a wrong PIN', () => WRONG, 'Wrong PIN'],
  ['a check that throws', () => Promise.reject({ errorMessage: 'Refused' }), 'Refused'],
  [
    'a broken server',
    () => Promise.reject({ status: 500, errorMessage: 'Internal Server Error' }),
    'ERROR.UNKNOWN',
  ],
  ['a failure without a text', () => Promise.reject({}), 'ERROR.UNKNOWN'],
  ['a failure that is nothing at all', () => Promise.reject(undefined), 'ERROR.UNKNOWN'],
  ['no network', () => NETWORK_FAILURE, 'Offline'],
])('after %s the entry is empty again and says why', async (_name, validate, text) => {
  const { onPinSuccess } = await show({
    pinValidateFunction: validate as PinInputProps['pinValidateFunction'],
  });
  await enter('1234');
  expect(screen.getByText(text)).toBeTruthy();
  expect(digits()).toBe('');
  expect(onPinSuccess).not.toHaveBeenCalled();
  // The first new digit must both remove the text and land in the box, so the viewer need not
  // close the alert first.
  typeInto(0, '5');
  expect(screen.queryByText(text)).toBeNull();
  expect(digits()).toBe('5');
});

// The resolver is kept in `answers` so that the check can be answered after unmounting. Neither
// callback may run then, not even for an accepted PIN.
test('an answer that comes after the viewer has left unlocks nothing', async () => {
  const answers: ((result: null) => void)[] = [];
  const onPinFailed = jest.fn();
  const { onPinSuccess, unmount } = await show({
    onPinFailed,
    pinValidateFunction: () => new Promise((resolve) => answers.push(resolve)),
  });
  await enter('1234');
  unmount();
  answers[0]?.(null);
  await wait();
  expect(onPinSuccess).not.toHaveBeenCalled();
  expect(onPinFailed).not.toHaveBeenCalled();
});

describe('block', () => {
  test('starts with the third wrong PIN, is stored, and ends by itself', async () => {
    await show();
    await enter('1111');
    await enter('2222');
    expect(screen.queryByText(BLOCKED_TITLE)).toBeNull();
    await enter('3333');
    expect(screen.getByText(BLOCKED_TITLE)).toBeTruthy();
    expect(screen.queryByTestId('pin_input_0')).toBeNull();
    // Exact, because `enter` waits 0 ms and the clock still shows `NOW`.
    expect(await readBlockEnd()).toBe(NOW + BLOCK);

    await wait(BLOCK - 1);
    expect(focus).toHaveBeenCalled();
    // Cleared one millisecond before the block ends, so the last expectation covers only what
    // happens from then on. The second wait goes well past the end.
    focus.mockClear();
    await wait(BLOCK);
    expect(screen.queryByText(BLOCKED_TITLE)).toBeNull();
    expect(digits()).toBe('');
    expect(focus).not.toHaveBeenCalled();
  });

  // The two rows reach the two halves of the network condition in `handleFailure`: the
  // `noInternet` flag and a thrown network error. Four PINs are one more than would block if they
  // counted.
  test.each<[string, PinInputProps['pinValidateFunction']]>([
    ['says so', () => NETWORK_FAILURE],
    ['lost its request', () => Promise.reject(createNoNetworkError())],
  ])('counts no tries without a network, where the check %s', async (_name, validate) => {
    await show({ pinValidateFunction: validate });
    for (const pin of ['1111', '2222', '3333', '4444']) await enter(pin);
    expect(screen.queryByText(BLOCKED_TITLE)).toBeNull();
  });

  // The last value is the rest expected after restoring. Three days ahead is cut to 120,000 ms; an
  // end 1 ms ago and a text both give no block.
  test.each<[string, unknown, number]>([
    ['lasts as long as it still has', NOW + 90_000, 90_000],
    ['is no longer than a full one when the clock was set back', NOW + 3 * 86_400_000, BLOCK],
    ['is over', NOW - 1, 0],
    ['is unreadable', 'tomorrow', 0],
  ])('a stored one that %s', async (_name, data, rest) => {
    await storage.setItem(STORAGE_KEYS.PIN_BLOCKED, { data });
    await show();
    const isBlocked = () => screen.queryByText(BLOCKED_TITLE) !== null;
    expect(isBlocked()).toBe(rest > 0);
    if (rest > 0) {
      // Restoring stores the end anew, so the one three days ahead is now `NOW` + 120,000.
      expect(await readBlockEnd()).toBe(NOW + rest);
      await wait(rest - 1);
      expect(isBlocked()).toBe(true);
      await wait(1);
    }
    expect(isBlocked()).toBe(false);
  });
});

// The PIN "1111" throws an empty object and gets the general text; the others show that
// `localizedMessage` goes before `errorMessage`. The text appears only once the caller hands it
// back as `invalidPinMessage`.
test('a caller that handles failures gets a text each time, and no block follows', async () => {
  const onPinFailed = jest.fn();
  const { props, rerender } = await show({
    onPinFailed,
    pinValidateFunction: async (pin) => {
      if (pin === '1111') throw {};
      return { ...WRONG, localizedMessage: 'Nesprávny PIN' };
    },
  });
  for (const pin of ['1111', '2222', '3333', '4444']) await enter(pin);
  expect(onPinFailed.mock.calls.flat()).toEqual([
    'ERROR.UNKNOWN',
    'Nesprávny PIN',
    'Nesprávny PIN',
    'Nesprávny PIN',
  ]);
  expect(digits()).toBe('');
  rerender(<PinInput {...props} invalidPinMessage="Nesprávny PIN" />);
  expect(screen.getByText('Nesprávny PIN')).toBeTruthy();
  expect(screen.queryByText(BLOCKED_TITLE)).toBeNull();
});

test('the dialog closes by its cross and offers help only where there is some', async () => {
  const onCancel = jest.fn();
  const entry = { header: 'PIN', onPinSuccess: jest.fn(), pinValidateFunction: () => null };
  const { rerender } = render(<PinInputModal {...entry} onCancel={onCancel} />);
  await wait();
  fireEvent.press(screen.getByTestId('close_button'));
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('forgotten_pin')).toBeNull();

  const onForgotPinPressed = jest.fn();
  // A null `onCancel` takes the cross away, while leaving the prop out would keep it, as the
  // default is a function that does nothing.
  rerender(<PinInputModal {...entry} onCancel={null} onForgotPinPressed={onForgotPinPressed} />);
  expect(screen.queryByTestId('close_button')).toBeNull();
  fireEvent.press(screen.getByTestId('forgotten_pin'));
  expect(onForgotPinPressed).toHaveBeenCalledTimes(1);
});

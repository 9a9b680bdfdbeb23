/*
 * Exercises the blocked dialog and the error dialog through their hooks, inside a host with a
 * recorded page. `Reader` hands the results of the hooks to module variables, `draw` mounts it,
 * and each test then opens a dialog within `act` and reads the screen. Navigation is checked
 * through the log that `draw` returns, closing through what has left the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import type { BlockItem } from '../../guards/blockItem';
import { createPage, KitHost } from '../../testing/KitHost';
import { BlockModalTypes as TYPE } from './blockedModal/blockModalTypes';
import { useBlockedModal } from './blockedModal/useBlockedModal';
import { useErrorModal } from './useErrorModal';

/**
 * Shared by all tests of the file and cleared before each one, since the counts of calls would
 * otherwise add up from test to test.
 */
const onCloseErrorModal = jest.fn();
let blocked: ReturnType<typeof useBlockedModal>;
let failure: ReturnType<typeof useErrorModal>;

/**
 * Hooks run only inside a component, so this one draws nothing and just passes their results out.
 * The variables are set once `draw` has rendered it, not before.
 */
function Reader() {
  blocked = useBlockedModal();
  failure = useErrorModal({ onCloseErrorModal });
  return null;
}

/**
 * Makes a new page each time, so the returned log starts empty and holds only the navigation of
 * the current test.
 */
function draw() {
  const page = createPage();
  render(
    <KitHost page={page}>
      <Reader />
    </KitHost>,
  );
  return page.log;
}

beforeEach(() => onCloseErrorModal.mockClear());

const read = (id: string) => screen.getByTestId(`blocked_modal_${id}`);
/**
 * A query rather than a get, because several tests expect the button to be missing, where
 * `getByTestId` would throw.
 */
const queryAction = () => screen.queryByTestId('blocked_modal_button_confirm');

const SIGN_IN_TEXT = 'You need to sign in before you’re able to access this content.';
/**
 * An entry of the log: the method of the navigation, then its arguments. It says `push` because
 * the page of the host offers it; without it `navigate` would be called.
 */
const SIGN_IN = ['push', 'OtherStack', { screen: 'mirelka-screen-signin' }];
/**
 * Each field ends up in a different place: `reason` in the title of an "account" block, `message`
 * in the subtitle and `action` on the button.
 */
const NOT_SUBSCRIBED: BlockItem = {
  reason: 'SUBSCRIPTION',
  message: 'Part of Sport',
  resolvement: { action: 'Order Sport' },
};

// Columns: type, message, title, text, title of the action button, navigation. An empty message
// counts as none and gives way to the text of the code. "constructor" is a name that every plain
// object inherits; as a block type it must still be treated like any unknown one and lead to
// sign-in.
test.each([
  [TYPE.ACCESS, '', 'Sign in', SIGN_IN_TEXT, 'Sign in', SIGN_IN],
  ['of its own', undefined, 'Sign in', SIGN_IN_TEXT, 'Sign in', SIGN_IN],
  ['constructor', undefined, 'Sign in', SIGN_IN_TEXT, 'Sign in', SIGN_IN],
  [
    TYPE.ACCOUNT,
    NOT_SUBSCRIBED,
    'SUBSCRIPTION',
    'Part of Sport',
    'Order Sport',
    ['navigate', 'mirelka-screen-account'],
  ],
  [TYPE.ACCOUNT, undefined, '', SIGN_IN_TEXT, 'Sign in', ['navigate', 'mirelka-screen-account']],
  [
    TYPE.MVPD_PROTECTION_LEVEL_ACCESS,
    undefined,
    'Sign in',
    SIGN_IN_TEXT,
    'Sign in',
    [
      'navigate',
      'OtherStack',
      {
        screen: 'mirelka-screen-mvpd-signin',
        params: { didInitialise: true, shouldSignOut: false, routeName: 'here' },
      },
    ],
  ],
])('a block of type "%s" with the message %j', (type, message, title, text, action, target) => {
  const log = draw();
  act(() => blocked.openBlockedModal(type, message));
  expect(read('title')).toHaveTextContent(title);
  expect(read('subtitle')).toHaveTextContent(text);
  expect(read('button_cancel')).toHaveTextContent('Cancel');
  expect(read('button_confirm')).toHaveTextContent(action);
  fireEvent.press(read('button_confirm'));
  // The default action closes the dialog as well as navigating.
  expect(queryAction()).toBeNull();
  expect(log).toEqual([target]);
});

// These types have no action, so the lower button reads "Close". "Z100" shows that a message is
// displayed as it stands and isn't looked up as a code.
test.each([
  [TYPE.GEOBLOCK, 'Not here', 'Unavailable in your location', 'Not here'],
  [TYPE.CONCURRENCY, undefined, 'Too many active streams', /^Too many streams are playing/],
  [TYPE.MVPD_PROTECTION_LEVEL_FULL, 'Z100', 'This content is blocked', 'Z100'],
])('a block of type "%s" can only be closed', (type, message, title, text) => {
  const log = draw();
  act(() => blocked.openBlockedModal(type, message));
  expect(read('title')).toHaveTextContent(title);
  expect(read('subtitle')).toHaveTextContent(text);
  expect(queryAction()).toBeNull();
  expect(read('button_cancel')).toHaveTextContent('Close');
  fireEvent.press(read('button_cancel'));
  expect(screen.queryByTestId('blocked_modal_title')).toBeNull();
  // Closing leaves the viewer on the page.
  expect(log).toEqual([]);
});

test("a caller's own callbacks take the place of closing and leading on", () => {
  const log = draw();
  const onClose = jest.fn();
  const onAction = jest.fn();
  // `onClose` comes before `onAction` here, the reverse of the order in `useShared`.
  act(() => blocked.openBlockedModal(TYPE.ACCESS, '', undefined, onClose, onAction));
  fireEvent.press(read('button_confirm'));
  fireEvent.press(read('button_cancel'));
  expect([onAction.mock.calls, onClose.mock.calls.length]).toEqual([[['access']], 1]);
  // Still open after both presses: callbacks given by the caller replace the default ones, and
  // these mocks close nothing.
  expect(queryAction()).toBeTruthy();
  expect(log).toEqual([]);
});

const NO_SUBSCRIPTION_TEXT =
  'This content is not included in your subscriptions. Press the button above to see purchase options.';

// The given title and text are shown unless the second value has the form of a code and a body
// text exists for it. "Z99" has the form but no text, and "toString" fails the pattern, so both
// appear as written next to the caller's title.
test.each([
  ['Title', 'What happened', 'Title', 'What happened'],
  ['Title', 'E08', 'Too many active streams', /^Too many streams are playing/],
  ['Title', 'E21', 'Something went wrong', NO_SUBSCRIPTION_TEXT],
  ['Title', 'F09', 'Source unavailable', /\(Code F09\)$/],
  ['Title', 'Z99', 'Title', 'Z99'],
  ['Title', 'toString', 'Title', 'toString'],
])('a failure told as %j and %j', (title, codeOrText, shownTitle, shownText) => {
  draw();
  act(() => failure.openErrorModal(title, codeOrText));
  expect(screen.getByText(shownTitle)).toBeTruthy();
  expect(screen.getByText(shownText)).toBeTruthy();
  fireEvent.press(screen.getByText('Go back'));
  expect(screen.queryByText(shownTitle)).toBeNull();
  // Once, not twice: the button calls the callback itself, and `closeModal` doesn't trigger
  // `onModalClose`.
  expect(onCloseErrorModal).toHaveBeenCalledTimes(1);
});

test('a failure that is dismissed by the frame is closed as well', () => {
  draw();
  act(() => failure.openErrorModal('Title', 'Text', false, 'Understood'));
  expect(screen.getByText('Understood')).toBeTruthy();
  // This button belongs to the frame, not to the content, so the callback is reached through
  // `onModalClose` instead of the button's own handler.
  fireEvent.press(screen.getByTestId('modal_close_button'));
  expect(screen.queryByText('Title')).toBeNull();
  expect(onCloseErrorModal).toHaveBeenCalledTimes(1);
});

test('web addresses in a text open their page, and nothing else opens', () => {
  draw();
  // The comma and the full stop behind the addresses must stay out of the links, and the two other
  // schemes must remain plain text.
  const text = 'See https://help.test/a?b=1, www.more.test. Never javascript:alert(1) or file://x';
  act(() => failure.openErrorModal('Title', text));
  const links = screen.getAllByRole('link');
  for (const link of links) fireEvent.press(link);
  expect(fakes.links.opened).toEqual(['https://help.test/a?b=1', 'https://www.more.test']);
});

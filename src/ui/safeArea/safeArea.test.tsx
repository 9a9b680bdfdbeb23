/*
 * Checks who makes room for the system's bars and the keyboard, and that nested views don't do it
 * twice. The insets are fed in through the context, and the resulting padding is read from the
 * rendered views.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Modal } from '@/kit/primitives';
import { ScreenInsets } from '@/platform/safeArea/usePageWidth';
import { fakes } from '@/platform/testing';
import { ModalHeader } from '../dialogs/ModalHeader';
import { CustomKeyboardAvoidingView } from '../inputs/CustomKeyboardAvoidingView';
import { ALL_EDGES, SafeArea } from './SafeArea';

const PHONE = { top: 50, right: 0, bottom: 48, left: 0 };

test('room for the bars is made once, on top of the own padding', () => {
  render(
    <SafeAreaInsetsContext value={PHONE}>
      <SafeArea testID="outer" style={{ padding: 8, paddingBottom: 20 }}>
        <SafeArea testID="inner" edges={ALL_EDGES} />
      </SafeArea>
    </SafeAreaInsetsContext>,
  );
  // The outer area leaves out the top by default, so it keeps its own 8 there and gets 20 + 48 =
  // 68 below. The inner one still finds the 50 above, but nothing is left below.
  expect(screen.getByTestId('outer')).toHaveStyle({ paddingTop: 8, paddingBottom: 68 });
  expect(screen.getByTestId('inner')).toHaveStyle({ paddingTop: 50, paddingBottom: 0 });
});

test('a dialog lies over the whole screen, whatever its page has made room for', () => {
  render(
    <SafeAreaInsetsContext value={PHONE}>
      <ScreenInsets>
        <SafeArea edges={ALL_EDGES}>
          <Modal>
            <SafeArea testID="dialog" edges={ALL_EDGES} />
          </Modal>
        </SafeArea>
      </ScreenInsets>
    </SafeAreaInsetsContext>,
  );
  // The surrounding area has used up all insets, yet the dialog must get the full 50 and 48 again.
  expect(screen.getByTestId('dialog')).toHaveStyle({ paddingTop: 50, paddingBottom: 48 });
});

// An inset of 50 adds only 20 to the padding, so the header must not simply add it to its 40.
test.each([
  ['at the edge of the screen it stands below the status bar', 50, 60],
  ['in a page that has made room it keeps its place', 0, 40],
])('the cross of a dialog: %s', (_name, top, paddingTop) => {
  render(
    <SafeAreaInsetsContext value={{ ...PHONE, top }}>
      <ModalHeader onPress={() => {}} />
    </SafeAreaInsetsContext>,
  );
  expect(screen.toJSON()).toHaveStyle({ paddingTop });
});

test('a form makes as much room as the keyboard takes of it', () => {
  // Tests lay nothing out, so each view says that it ends above the buttons.
  const { prototype } = View as unknown as { prototype: { measure: jest.Mock } };
  // The view starts at 96 and is 700 high, so it ends at 796. A keyboard that opens at 496 covers
  // 796 - 496 = 300 of it.
  prototype.measure.mockImplementation((report) => report(0, 0, 390, 700, 0, 96));
  render(
    <CustomKeyboardAvoidingView>
      <Text>Form</Text>
    </CustomKeyboardAvoidingView>,
  );
  const form = () => screen.toJSON();
  expect(form()).toHaveStyle({ paddingBottom: 0 });
  act(() => fakes.screenKeyboard.open(496));
  expect(form()).toHaveStyle({ paddingBottom: 300 });
  act(() => fakes.screenKeyboard.close());
  expect(form()).toHaveStyle({ paddingBottom: 0 });
});

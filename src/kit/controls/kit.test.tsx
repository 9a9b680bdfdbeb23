/*
 * Draws the controls of the kit inside a theme provider and checks what a user meets: roles,
 * names, presses and the styles that tell states apart. `draw` supplies a mock theme unless a test
 * brings its own. A test may draw several times; `screen` then answers for the latest drawing
 * alone, which the counts and lookups rely on.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { type KitTheme, mockTheme } from '../theme';
import { KitThemeProvider } from '../theme/ThemeContext';
import {
  ActionButton,
  IconButton,
  KitModal,
  KitProgressBar,
  Loader,
  MODAL_TEST_IDS,
  SubactionButton,
  TertiaryButton,
  TertiaryButtonWithoutBg,
} from './index';

/**
 * Has no colours and no fonts, so whatever a control reads of them must come from a fallback.
 */
const BARE: KitTheme = { backgroundImageUri: 'a.jpg' };
const CLOSE = { iconFont: 'materialIcons', iconName: 'close' };

/**
 * An undefined theme turns into the mock one here, so a provider without a theme has to be
 * rendered directly.
 */
function draw(node: ReactNode, theme: KitTheme | undefined = mockTheme()) {
  return render(<KitThemeProvider theme={theme}>{node}</KitThemeProvider>);
}

describe('KitModal', () => {
  test('has content only while visible and closes by its button', () => {
    const onRequestClose = jest.fn();
    const modal = (visible: boolean) => (
      <KitModal visible={visible} modalTitle="Wi-Fi" onRequestClose={onRequestClose}>
        <Text>content</Text>
      </KitModal>
    );
    draw(modal(false));
    expect(screen.queryByText('content')).toBeNull();

    draw(modal(true));
    expect(screen.getByRole('header')).toHaveTextContent('Wi-Fi');
    fireEvent.press(screen.getByTestId(MODAL_TEST_IDS.CLOSE_BUTTON));
    expect(onRequestClose).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
  });

  // A back button needs both its handler and the flag; a close button needs its handler alone.
  // Comparing the whole list of names also shows that no other button is drawn.
  test.each([
    [{}, []],
    [{ isBackButtonVisible: true }, []],
    [{ onBackPress: () => {} }, []],
    [{ onBackPress: () => {}, isBackButtonVisible: true }, ['Back']],
    [{ onRequestClose: () => {} }, ['Close']],
  ])('%p draws the buttons %p', (props, names) => {
    draw(<KitModal visible {...props} />);
    expect(
      screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel),
    ).toEqual(names);
  });
});

test('every control can be drawn with a theme that has neither colours nor fonts, and before there is one', () => {
  const controls = (
    <>
      <ActionButton title="Play" icon={CLOSE} />
      <SubactionButton title="Record" />
      <TertiaryButton title="More" />
      <TertiaryButtonWithoutBg title="Less" />
      <IconButton title="Bare" gradientParams={{ colors: ['#000', '#fff'] }} />
      <Loader />
      <KitProgressBar />
      <KitModal visible modalTitle="Title" onRequestClose={() => {}} />
    </>
  );
  draw(controls, BARE);
  // Five buttons and the close button of the modal make six; loader and progress bar add none.
  expect(screen.getAllByRole('button')).toHaveLength(6);
  // This button has no sheet of its own, so its title shows the fallback colour, which has to
  // equal the mock theme's.
  expect(screen.getByText('Bare')).toHaveStyle({ color: mockTheme().color.textPrimary });
  render(<KitThemeProvider>{controls}</KitThemeProvider>);
  expect(screen.getAllByRole('button')).toHaveLength(6);
});

describe('buttons', () => {
  test('a disabled action button pales and takes no press', () => {
    const onPress = jest.fn();
    draw(<ActionButton title="Play" onPress={onPress} disabled />);
    fireEvent.press(screen.getByRole('button', { name: 'Play' }));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.getByRole('button')).toHaveStyle({ opacity: 0.4 });
  });

  test("a caller's empty style function wins over the variant's", () => {
    // `styles` handed over as undefined differs from `styles` left out: the variant's sheet, with
    // its height of 40, must not step in.
    draw(<TertiaryButton title="More" styles={undefined} testID="button" />);
    expect(screen.getByTestId('button')).not.toHaveStyle({ height: 40 });
  });

  test('only an icon keeps the text from the middle', () => {
    const draws = (Button: typeof ActionButton, icon?: typeof CLOSE) => {
      draw(<Button title="Text" icon={icon} />);
      return screen.getByText('Text');
    };
    // Without an icon the margin that keeps the text clear of it must be 0, or the title would sit
    // off centre.
    for (const Button of [ActionButton, SubactionButton, TertiaryButton]) {
      expect(draws(Button)).toHaveStyle({ marginLeft: 0 });
      expect(draws(Button, CLOSE)).not.toHaveStyle({ marginLeft: 0 });
    }
  });

  test('a button without background keeps the rest of its sheet', () => {
    draw(<TertiaryButtonWithoutBg title="Less" testID="button" />);
    expect(screen.getByTestId('button')).toHaveStyle({ height: 40, borderRadius: 100 });
    expect(screen.getByTestId('button')).not.toHaveStyle({
      backgroundColor: mockTheme().color.buttonTertiary,
    });
  });
});

// A missing progress counts as 0. A share above 1 is not cut down: 1.5 gives 150% in both the id
// and the width, while the track stays 200 wide.
test.each([
  [undefined, '-progress-0', '0%'],
  [0.5, '-progress-50', '50%'],
  [1.5, '-progress-150', '150%'],
])('progress %p', (progress, testID, width) => {
  draw(<KitProgressBar progress={progress} />);
  expect(screen.getByTestId(testID)).toHaveStyle({ width });
  expect(screen.getByRole('progressbar')).toHaveStyle({
    width: 200,
    height: 10,
    backgroundColor: '#999999',
  });
});

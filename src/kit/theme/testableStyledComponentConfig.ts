import type { KitTheme } from './kitTheme';

const TEST_ID_NAMES = ['testID', 'testid'];

/** For layers that build styled components: a test id always reaches the element that they wrap. */
export const testableStyledComponentConfig = {
  shouldForwardProp: (name: string, isForwarded: (name: string) => boolean): boolean =>
    TEST_ID_NAMES.includes(name) || isForwarded(name),
};

/** The least that a styled component needs to be drawn. */
export const dummyTarsilTheme = {
  color: { textButtonSecondary: '', background1: 'ccdd' },
  icons: { packshot: { play: { iconFont: 'font', iconName: 'name' } } },
  elements: {},
  fonts: {},
} as KitTheme;

/*
 * Draws the control in an upright and a turned window and compares the `display` that each passes
 * to the mocked picker.
 */
import { render } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { DateControl } from '.';

const mockDisplays: string[] = [];
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: ({ display }: { display: string }) => {
    mockDisplays.push(display);
    return null;
  },
}));

test('the calendar of iPhones gives way to wheels where its dialog would be cut off', () => {
  const window = { width: 390, height: 844, scale: 3, fontScale: 1 };
  const draw = (width: number, height: number) => {
    Dimensions.set({ window: { ...window, width, height } });
    const control = <DateControl mode="date" value={new Date(2024, 1, 29)} onChange={() => {}} />;
    // Unmounted at once, so the next change of size can't redraw this one.
    render(control).unmount();
    return mockDisplays.at(-1);
  };
  // 844 reaches the 480 that a calendar needs, 390 doesn't.
  expect([draw(390, 844), draw(844, 390)]).toEqual(['inline', 'spinner']);
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SCROLL_INDICATOR_TEST_ID, SCROLL_VIEW_TEST_ID, TopMenu } from './TopMenu';

test('the indicator shows while the content is scrolled past the menu', () => {
  render(
    <TopMenu
      menuHeight={120}
      renderMenu={() => <Text>Menu</Text>}
      renderScreen={() => <Text>Screen</Text>}
      renderScrollIndicator={() => <Text testID={SCROLL_INDICATOR_TEST_ID}>More above</Text>}
    />,
  );
  const isShownAt = (y: number) => {
    fireEvent.scroll(screen.getByTestId(SCROLL_VIEW_TEST_ID), {
      nativeEvent: { contentOffset: { x: 0, y } },
    });
    return screen.queryByTestId(SCROLL_INDICATOR_TEST_ID) !== null;
  };
  expect([120, 121, 120, 119, 120].map(isShownAt)).toEqual([false, true, true, false, false]);
});

test('a menu stays only where there is a screen to scroll', () => {
  const inputs = { isSticky: true, renderMenu: () => <Text>Menu</Text> };
  render(<TopMenu {...inputs} />);
  expect(screen.getByTestId(SCROLL_VIEW_TEST_ID)).toHaveTextContent('Menu');
  screen.rerender(<TopMenu {...inputs} renderScreen={() => <Text>Screen</Text>} />);
  expect(screen.queryByTestId(SCROLL_VIEW_TEST_ID)).toBeNull();
  expect(screen.getByText('Menu')).toBeTruthy();
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import '@/platform/testing';
import { TabBar, type TabBarProps } from './TabBar';

function show(inputs: TabBarProps = {}) {
  const onTabChange = jest.fn();
  const draw = (more: TabBarProps) => (
    <TabBar onTabChange={onTabChange} {...more}>
      {null}
      {['a', 'b', 'c'].map((name) => (
        <TabBar.Item key={name} tabName={name}>
          <Text>{`body ${name}`}</Text>
        </TabBar.Item>
      ))}
    </TabBar>
  );
  render(draw(inputs));
  return { onTabChange, redraw: (more: TabBarProps) => screen.rerender(draw(more)) };
}

const getBody = () => screen.getByText(/^body/).props.children;

test('the choice of the viewer stands until the caller names another tab', () => {
  const { onTabChange, redraw } = show({ initialTab: 'a' });
  fireEvent.press(screen.getByText('b'));
  fireEvent.press(screen.getByText('b'));
  expect(getBody()).toBe('body b');
  redraw({ initialTab: 'b' });
  fireEvent.press(screen.getByText('c'));
  redraw({ initialTab: 'b' });
  expect(getBody()).toBe('body c');
  expect(onTabChange.mock.calls).toEqual([['b'], ['c']]);
  redraw({ initialTab: 'a' });
  expect(getBody()).toBe('body a');
  expect(onTabChange).toHaveBeenCalledTimes(2);
});

test('without a tab of that name the first one shows', () => {
  show({ initialTab: 'missing' });
  expect(getBody()).toBe('body a');
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
});

test.each([
  ['Children of TabBar can be only TabBar.Item', <Text key="text">a</Text>],
  [
    'TabBar.Item tabName must be unique within a TabBar',
    [<TabBar.Item key="1" tabName="a" />, <TabBar.Item key="2" tabName="a" />],
  ],
])('refuses children: %s', (message, children) => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<TabBar>{children}</TabBar>)).toThrow(message);
  report.mockRestore();
});

import '@/platform/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import { PageBoundary } from './PageBoundary';

const Stack = createNativeStackNavigator();

const error = new Error('A package without names');
let isBroken = true;
function Films() {
  if (isBroken) throw error;
  return <Text>Films</Text>;
}

test('a page that crashes is reported, can be tried again and left', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const setError = jest.fn();
  const draw = () => (
    <AppErrorHandlerContext value={{ setError }}>
      <NavigationContainer initialState={{ routes: [{ name: 'Home' }, { name: 'Films' }] }}>
        <Stack.Navigator
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <PageBoundary>{children}</PageBoundary>}
        >
          <Stack.Screen name="Home">{() => <Text>Start</Text>}</Stack.Screen>
          <Stack.Screen name="Films" component={Films} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppErrorHandlerContext>
  );
  render(draw());
  expect(setError).toHaveBeenCalledWith({ error, screenId: 'Films', isToldByPage: true });
  isBroken = false;
  fireEvent.press(screen.getByTestId('retry_button'));
  screen.getByText('Films');

  isBroken = true;
  screen.unmount();
  render(draw());
  fireEvent.press(screen.getByTestId('close_button'));
  screen.getByText('Start');
  expect(screen.queryByTestId('close_button')).toBeNull();
});

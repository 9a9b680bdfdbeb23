interface NavigationHandle {
  navigate: (route: string, params?: object) => void;
  dispatch: (action: { type: string }) => void;
  pop: () => void;
}

/** Inputs of a screen component; the handle is looked up when the accessor's function is called. */
interface ScreenProps<Members extends keyof NavigationHandle> {
  navigation: Pick<NavigationHandle, Members>;
}

export function useNavigate(props: ScreenProps<'navigate'>) {
  return (route: string, _options?: unknown, params?: object) =>
    props.navigation.navigate(route, params);
}

export function useOpenDrawer(props: ScreenProps<'dispatch'>) {
  return () => props.navigation.dispatch({ type: 'OPEN_DRAWER' });
}

export function usePop(props: ScreenProps<'pop'>) {
  return () => props.navigation.pop();
}

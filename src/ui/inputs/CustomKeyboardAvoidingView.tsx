import {
  type ComponentRef,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { screenKeyboard } from '@/platform/screenKeyboard';

interface CustomKeyboardAvoidingViewProps {
  children?: ReactNode;
  /** Kept free between the content and the keyboard. */
  keyboardVerticalOffset?: number;
}

const styles = StyleSheet.create({ container: { flex: 1 } });

/**
 * Keeps what it holds above the keyboard, wherever on the screen it stands: the platform's own
 * container only knows its place in its parent. Where the system has made room already, nothing
 * overlaps and no padding is added.
 */
export function CustomKeyboardAvoidingView({
  children,
  keyboardVerticalOffset = 0,
}: CustomKeyboardAvoidingViewProps) {
  const container = useRef<ComponentRef<typeof View>>(null);
  const [bottom, setBottom] = useState(0);
  const keyboardTop = useSyncExternalStore(screenKeyboard.subscribe, screenKeyboard.getTop);

  function measure() {
    container.current?.measure((_x, _y, _width, height, _pageX, pageY) =>
      setBottom(pageY + height),
    );
  }
  // A page that has slid in since its first layout stands elsewhere now.
  const measureAgain = useEffectEvent(measure);
  useEffect(() => {
    if (Number.isFinite(keyboardTop)) measureAgain();
  }, [keyboardTop]);

  const overlap = Math.max(0, bottom + keyboardVerticalOffset - keyboardTop);
  return (
    <View
      ref={container}
      collapsable={false}
      onLayout={measure}
      style={[styles.container, { paddingBottom: overlap }]}
    >
      {children}
    </View>
  );
}

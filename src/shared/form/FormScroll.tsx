import { type ComponentRef, createContext, type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { hasLessMotion } from '@/platform/motion';
import { CustomKeyboardAvoidingView } from '@/ui';

/** Scrolls to where a form tells what went wrong. */
export const ShowTopContext = createContext(() => {});

interface FormScrollProps {
  contentContainerStyle: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What may be higher than the window, above all with a keyboard in it. */
export function FormScroll({ contentContainerStyle, children }: FormScrollProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const showTop = () => scroll.current?.scrollTo({ y: 0, animated: !hasLessMotion() });
  return (
    <CustomKeyboardAvoidingView>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={contentContainerStyle}
      >
        <ShowTopContext value={showTop}>{children}</ShowTopContext>
      </ScrollView>
    </CustomKeyboardAvoidingView>
  );
}

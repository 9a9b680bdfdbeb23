import { type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { createListeners } from '@/platform/listeners';

interface LayerContent {
  id: string;
  menu: ReactNode;
}

// One menu is open at a time; opening another puts it in the place of the first.
let content: LayerContent | null = null;
const redraws = createListeners<void>();

function show(next: LayerContent | null) {
  content = next;
  redraws.emit();
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 999, pointerEvents: 'box-none' },
});

/** Where open menus are drawn, above all pages. The signed-in app mounts it once. */
export function DropdownContent() {
  const current = useSyncExternalStore(redraws.add, () => content);
  return current ? <View style={styles.layer}>{current.menu}</View> : null;
}

/** Draws its children in the layer, as long as it is mounted itself. */
export function InDropdownLayer({ children }: { children: ReactNode }) {
  const id = useId();

  useEffect(() => show({ id, menu: children }), [id, children]);
  useEffect(
    () => () => {
      if (content?.id === id) show(null);
    },
    [id],
  );
  return null;
}

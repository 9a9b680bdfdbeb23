/*
 * Puts the filter pages into a sliding modal: a panel over a dimmed backdrop in a browser, a full
 * page inside the safe area elsewhere. Whether it is visible comes from the caller, while the hook
 * here holds which page shows. A press on the backdrop, the modal's own close request and the
 * pages' close button run the same close.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Modal } from '@/kit/primitives';
import { ALL_EDGES, SafeArea } from '@/ui';
import { FilterPages } from './FilterPages';
import { type FilterProps, useFilterPage } from './useFilterPage';

interface EpgFilterProps extends FilterProps {
  displayFilters: boolean;
  toggleFilters: () => void;
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 8, paddingHorizontal: 12 },
  // In a browser a panel is enough; a press beside it closes it.
  browser: { flex: 1, alignItems: 'flex-end' },
  panel: { width: 400, height: '100%', paddingHorizontal: 24, paddingVertical: 12 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});

/** The guide's filter on phones and in browsers. */
export function EpgFilter({ displayFilters, toggleFilters, ...filter }: EpgFilterProps) {
  // This state sits outside the modal's content and outlasts a closing, so close calls
  // toggleFilters and also sets the page back to the list for the next opening.
  const pages = useFilterPage(toggleFilters);
  const { container } = filter.theme.window;
  const content = <FilterPages {...filter} pages={pages} />;

  return (
    <Modal visible={displayFilters} transparent animationType="slide" onRequestClose={pages.close}>
      {Device.isWeb ? (
        <View style={styles.browser}>
          <Pressable tabIndex={-1} onPress={pages.close} style={styles.backdrop} />
          <View style={[container, styles.panel]}>{content}</View>
        </View>
      ) : (
        <SafeArea edges={ALL_EDGES} style={[container, styles.page]}>
          {content}
        </SafeArea>
      )}
    </Modal>
  );
}

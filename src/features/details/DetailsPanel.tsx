/*
 * Frames the details of one item as a panel: a header that closes it, then the content on a shared
 * background. The content is looked up by page name through detailsPage.
 */
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import type { DetailsPopupProps } from '@/shared/details/DetailsPopup';
import { ModalHeader, SharedBackgroundContext } from '@/ui';
import { detailsPage } from './pages';

const Content = detailsPage('DetailsPanelContent');

const styles = StyleSheet.create({
  panel: { backgroundColor: Theme.primaryBackgroundColor },
  header: { paddingTop: 10, paddingBottom: 10 },
});
const headerStyle = { iconContainer: styles.header };

/** The details of an item in a panel beside the guide. */
export function DetailsPanel({ item, onClose, style }: DetailsPopupProps) {
  // The item id as key mounts the content afresh for another item, which resets the state it
  // keeps.
  return (
    <View style={[styles.panel, style]} testID="details_popup">
      <ModalHeader onPress={onClose} style={headerStyle} />
      <SharedBackgroundContext value={true}>
        <Content key={item.getId()} item={item} onClose={onClose} />
      </SharedBackgroundContext>
    </View>
  );
}

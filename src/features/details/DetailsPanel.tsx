import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import type { ItemModel } from '@/models/items';
import type { DetailsPopupProps } from '@/shared/details/DetailsPopup';
import { ModalHeader } from '@/ui';
import { DetailsContent } from './content/DetailsContent';
import { useDetails } from './item/useDetails';

const styles = StyleSheet.create({
  panel: { backgroundColor: Theme.primaryBackgroundColor },
  header: { paddingTop: 10, paddingBottom: 10 },
});
const headerStyle = { iconContainer: styles.header };

function Content({ item, onClose }: Pick<DetailsPopupProps, 'item' | 'onClose'>) {
  const [shown, setShown] = useState<ItemModel>(item);
  const details = useDetails(shown, { onGone: onClose });
  return (
    <DetailsContent
      isPanel
      details={details}
      handed={shown}
      updateItem={(isForced) => void details.updateItem(isForced)}
      onGone={onClose}
      onMoviePress={setShown}
    />
  );
}

/** The details of an item in a panel beside the guide. */
export function DetailsPanel({ item, onClose, style }: DetailsPopupProps) {
  return (
    <View style={[styles.panel, style]} testID="details_popup">
      <ModalHeader onPress={onClose} style={headerStyle} />
      <Content key={item.getId()} item={item} onClose={onClose} />
    </View>
  );
}

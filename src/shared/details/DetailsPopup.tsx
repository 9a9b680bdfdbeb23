import { type ComponentType, createContext, use } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontStyles, Theme } from '@/base/theme';
import type { ItemModel } from '@/models/items';
import { ModalHeader } from '@/ui';

export interface DetailsPopupProps {
  item: ItemModel;
  onClose: () => void;
  /** Where the panel lies. */
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  panel: { backgroundColor: Theme.primaryBackgroundColor, padding: 24 },
  title: { marginTop: 16 },
});

/** Title and nothing else, until the details give their own panel. */
const TitleOnly = ({ item, onClose, style }: DetailsPopupProps) => (
  <View style={[styles.panel, style]} testID="details_popup">
    <ModalHeader onPress={onClose} />
    <Text accessibilityRole="header" style={[fontStyles.title, styles.title]}>
      {String(item.getTitle() ?? '')}
    </Text>
  </View>
);

/** The details feature puts its panel here, since the guide can't import it. */
export const DetailsPopupContext = createContext<ComponentType<DetailsPopupProps>>(TitleOnly);

/** Details of an item beside the page that is open. */
export function DetailsPopup(props: DetailsPopupProps) {
  const Panel = use(DetailsPopupContext);
  return <Panel {...props} />;
}

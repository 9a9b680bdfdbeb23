/*
 * Lists assets as rows, with a spinner or a notice of no data below them. `describe` turns a
 * record into the title and picture that AssetItem takes, since films and programmes keep these in
 * different fields.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentItemModel } from '@/models/items';
import { ActivityIndicator } from '../widgets/ActivityIndicator';
import { NoDataText } from '../widgets/NoDataText';
import { AssetItem } from './AssetItem';

type ListedAsset = Pick<ContentItemModel, 'modelType' | 'getId'> & { data?: object };

interface AssetListProps {
  style?: StyleProp<ViewStyle>;
  items?: readonly ListedAsset[];
  isLoading?: boolean;
}

/** The parts that a film's or a programme's record may have. */
interface AssetRecord {
  titles?: readonly { value?: string }[];
  /**
   * Objects with a path for films, plain addresses for programmes; an entry of the other form is
   * passed over.
   */
  images?: readonly (string | { path?: string })[];
  name?: string;
}

const styles = StyleSheet.create({ spinner: { marginTop: 5 } });

function describe({ modelType, data }: ListedAsset) {
  // A missing record reads as an empty one, so the fields below are undefined and nothing throws.
  const { titles, images, name }: AssetRecord = data ?? {};
  const picture = images?.[0];
  switch (modelType) {
    case 'vod':
      return {
        title: titles?.[0]?.value,
        iconUrl: typeof picture === 'object' ? picture.path : undefined,
      };
    case 'tv':
      return { title: name, iconUrl: typeof picture === 'string' ? picture : undefined };
    // Other types still get a row, with an empty title and no picture.
    default:
      return {};
  }
}

/**
 * Type and id together make the key, so `vod 1` and `tv 1` can stand in one list. While loading,
 * an empty list shows the spinner and no notice.
 */
export const AssetList = ({ style, items = [], isLoading = false }: AssetListProps) => (
  <View style={style}>
    {items.map((item) => (
      <AssetItem key={`${item.modelType} ${item.getId()}`} {...describe(item)} />
    ))}
    {items.length === 0 && !isLoading ? <NoDataText /> : null}
    {isLoading ? (
      <View style={styles.spinner}>
        <ActivityIndicator />
      </View>
    ) : null}
  </View>
);

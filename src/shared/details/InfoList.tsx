import {
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { type InfoValue, InfoValues } from './InfoValues';

interface InfoListProps {
  /** Without any, nothing is drawn. */
  items?: readonly { label: string; values: readonly InfoValue[] }[];
  style?: StyleProp<ViewStyle>;
  isPlayerInfo?: boolean;
  /** Keeps each label above its values where there would be room beside them. */
  isSingleColumn?: boolean;
  onNavigate?: (openPage: () => void) => void;
}

/** Narrower windows would break the labels in their middle. */
const MIN_WIDTH_OF_COLUMNS = 900;

const styles = StyleSheet.create({
  list: { gap: 20 },
  row: { flexDirection: 'row', gap: 15 },
  label: {
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.description,
    lineHeight: 28,
    color: Theme.secondaryTextColor,
  },
  // Upright tablets would break the longest labels.
  labelColumn: { width: '20%', minWidth: 108 },
  valueColumn: { flex: 1 },
});

/** The facts of an item, each with its label. */
export function InfoList({
  items,
  style,
  isPlayerInfo = false,
  isSingleColumn = false,
  onNavigate,
}: InfoListProps) {
  const isNarrow = useWindowDimensions().width < MIN_WIDTH_OF_COLUMNS;
  if (!items) return null;
  const hasColumns = Device.isTabletOrWeb && !isSingleColumn && !isNarrow;
  return (
    <View style={[styles.list, style]}>
      {items.map(({ label, values }) => (
        <View key={label} style={hasColumns && styles.row}>
          <Text style={[styles.label, hasColumns && styles.labelColumn]}>{label}</Text>
          <View style={hasColumns && styles.valueColumn}>
            <InfoValues values={values} isPlayerInfo={isPlayerInfo} onNavigate={onNavigate} />
          </View>
        </View>
      ))}
    </View>
  );
}

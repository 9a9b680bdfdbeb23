/*
 * Shows the second step of the filter, where the categories of the chosen list are ticked. It
 * holds no state of its own: ticks, counts and names come in as props, and each press goes
 * straight out through a callback. Both the reset icon and the row for all channels call onReset
 * with false.
 */
import { ScrollView, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Icon, PressArea } from '@/ui';
import { getIconLabel } from '@/ui/icon/iconLabels';
import { EpgFilterCheckbox } from './EpgFilterCheckbox';
import { filterStyles as styles } from './filterStyles';
import type { FilterProps } from './useFilterPage';

const { ALL, FAVORITES } = APP_CONSTANTS.EPG_LIST_TYPES;

/**
 * Any list mode that is not named here gets the title of the live list.
 */
const TITLES = new Map<string, string>([
  [ALL, 'COMMON.CHANNEL_MAP_ALL'],
  [FAVORITES, 'COMMON.CHANNEL_MAP_FAVOURITE'],
]);

/**
 * Neither callback carries the ticks, as each was already reported through onCheckFilter when it
 * was pressed.
 */
interface CategoriesFilterPageProps extends FilterProps {
  onClose: () => void;
  onBack: () => void;
}

/** The categories of the chosen list, to be ticked. */
export function CategoriesFilterPage({
  theme: { window: sheet },
  listMode,
  categories,
  onCheckFilter,
  onReset,
  onClose,
  onBack,
}: CategoriesFilterPageProps) {
  // Adds up the categories, so a channel that is in two of them counts twice: 7 and 9 in one with
  // 4 and 7 in another make 4, not 3.
  const total = categories.reduce((sum, { channels }) => sum + channels.length, 0);
  // Categories without channels are skipped while drawing and not filtered out beforehand, because
  // onCheckFilter needs the place in the whole list. If the first of three is empty, a press on
  // the topmost row shown must still send 1.
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Icon
          name="arrow_left"
          testID="filter_back"
          tintColor={Theme.secondaryTextColor}
          onPress={onBack}
          style={styles.icon}
        />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {t(TITLES.get(listMode) ?? 'COMMON.CHANNEL_MAP_LIVE')}
        </Text>
        <Icon
          name="delete"
          testID="delete_filter"
          accessibilityLabel={getIconLabel('reset')}
          onPress={() => onReset(false)}
          style={styles.resetIcon}
        />
        <Icon name="close_grey" testID="close_button" onPress={onClose} style={styles.icon} />
      </View>
      <ScrollView>
        <PressArea
          testID="filter_category_all"
          onPress={() => onReset(false)}
          style={[sheet.line, sheet.filterRowItem]}
          hoverStyle={styles.hovered}
        >
          <Text style={sheet.lineText}>{t('COMMON.ALL')}</Text>
          <Text style={sheet.categoryItemCount}>({total})</Text>
        </PressArea>
        {categories.map(({ id, name, channels, selected }, index) =>
          channels.length === 0 ? null : (
            <PressArea
              key={id}
              accessibilityRole="checkbox"
              aria-checked={selected}
              testID={`filter_category_${id}`}
              onPress={() => onCheckFilter(index)}
              style={[sheet.line, selected && sheet.activeLine]}
              hoverStyle={styles.hovered}
            >
              <EpgFilterCheckbox isChecked={selected} />
              <Text
                numberOfLines={1}
                style={[sheet.lineText, styles.category, selected && sheet.lineTextActive]}
              >
                {name}
              </Text>
              <Text style={sheet.categoryItemCount}>({channels.length})</Text>
            </PressArea>
          ),
        )}
      </ScrollView>
    </View>
  );
}

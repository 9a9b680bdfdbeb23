import { useNavigation, useRoute } from '@react-navigation/native';
import { useMinute } from '@/base/time/minuteClock';
import type { SectionRoutes } from '@/models/routes';
import { NavigationPickerHeader, TextHeader } from '@/ui';
import { getHeaderTitleByItem, getPickerItemByType, hasPickerHeader } from './item/picker';

/** The kind of the item; among the episodes of a series, the way to the others. */
export function DetailsHeaderTitle() {
  const navigation = useNavigation();
  const {
    item,
    parentItem,
    headerTitle,
    isOnAir,
    isEpisode,
    navigationPickerHeaderIsToggled: isToggled = false,
  } = (useRoute().params ?? {}) as SectionRoutes['Details'];
  const kind = useMinute(() => (item ? getHeaderTitleByItem(item, { isOnAir, isEpisode }) : ''));
  if (!item) return null;
  if (!hasPickerHeader(item, parentItem)) {
    return <TextHeader testID="header" title={headerTitle ?? kind} />;
  }
  return (
    <NavigationPickerHeader
      testID="header_picker"
      selectedItemLabel={getPickerItemByType(item).title}
      isToggled={isToggled}
      onToggle={() => navigation.setParams({ navigationPickerHeaderIsToggled: !isToggled })}
    />
  );
}

/*
 * Lets the viewer choose a package and keeps the choice in the store, where `packageFilter` also
 * marks the selected line. Choosing stores the id and then leaves the page; closing leaves without
 * a change.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '@/base/translations';
import { useStore } from '@/state/store';
import { getPackageEntries } from '../contentPage/PackageFilter';
import { usePackages } from '../contentPage/usePackages';
import { FilterModal } from './FilterModal';

/** The package filter as a page of its own. */
export function Filter() {
  const navigation = useNavigation();
  const { packageFilter, setPackageFilter, language } = useStore((store) => ({
    packageFilter: store.packageFilter,
    setPackageFilter: store.setPackageFilter,
    language: store.deviceStorageState.language,
  }));
  // Until the packages are there, the entries are made from an empty list.
  const entries = getPackageEntries(usePackages() ?? [], language);
  return (
    <FilterModal
      heading={t('COMMON.FILTER')}
      items={entries.map(({ id, name }) => ({ id, label: name, isSelected: id === packageFilter }))}
      onClose={() => navigation.goBack()}
      onChange={({ id }) => {
        setPackageFilter(id);
        navigation.goBack();
      }}
    />
  );
}

import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { useStore } from '@/state/store';
import { Icon, PressArea } from '@/ui';
import { PackageFilter } from './PackageFilter';
import { usePackages } from './usePackages';

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', paddingHorizontal: Theme.primaryMargin },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/** The filter that the header's icon opens. The web layout has no such header, so the icon is here. */
export function PageFilter() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { displayPageFilter = false } = useRoute().params as MenuPageParams;
  const { packageFilter, setPackageFilter } = useStore((store) => ({
    packageFilter: store.packageFilter,
    setPackageFilter: store.setPackageFilter,
  }));
  const packages = usePackages();

  const show = (isShown: boolean) => navigation.setParams({ displayPageFilter: isShown });
  const select = (id: number) => {
    setPackageFilter(id);
    show(false);
  };
  // The header belongs to this page, or to the section that has it as a tab. Above a section without
  // tabs lies the menu, which would open the section anew.
  useEffect(() => {
    const filterActive = packageFilter !== 0;
    navigation.setParams({ filterActive });
    if (navigation.getState()?.type === 'tab') navigation.getParent()?.setParams({ filterActive });
  }, [navigation, packageFilter]);
  useEffect(() => {
    if (!isFocused && displayPageFilter) navigation.setParams({ displayPageFilter: false });
  }, [navigation, isFocused, displayPageFilter]);

  return (
    <>
      {Device.isWeb ? (
        <View style={styles.row}>
          <PressArea
            testID="filter_button"
            accessibilityLabel={t('COMMON.FILTER')}
            onPress={() => show(true)}
            style={styles.button}
          >
            <Icon name="filter" tintColor={packageFilter ? Theme.activeColor : '#FFFFFF'} />
          </PressArea>
        </View>
      ) : null}
      <PackageFilter
        displayFilters={displayPageFilter && isFocused}
        options={packages ?? []}
        selectedOption={packageFilter}
        onSelect={select}
        onClose={() => show(false)}
        loading={!packages}
      />
    </>
  );
}

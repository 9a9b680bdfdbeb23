/*
 * Lays out the day toggler and the filter toggler at the two ends of a row of fixed height. It
 * keeps no state: whether the filter is marked as active comes from the page.
 */
import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { DatePickerToggler } from '../headerControls/DatePickerToggler';
import { FilterToggler } from '../headerControls/FilterToggler';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: Theme.primaryMargin,
  },
});

/** The controls of the guide's header in browsers, which have no header. */
export const GuideBar = ({ filterIsUsed }: { filterIsUsed: boolean }) => (
  <View style={styles.bar}>
    <DatePickerToggler />
    <FilterToggler active={filterIsUsed} />
  </View>
);

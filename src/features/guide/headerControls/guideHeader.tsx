/*
 * Builds the navigation options of the guide: back button, day and tools, or no header at all in a
 * browser. The parts share no props; the back button and the day both follow the day picker
 * through its event.
 */
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { iconSearch, type ScreenProps } from '@/ui/header';
import { DatePickerToggler } from './DatePickerToggler';
import { EpgBackHandler } from './EpgBackHandler';
import { FilterToggler } from './FilterToggler';

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

/** The day in the middle; the web layout draws its own row above the grid. */
export const guideHeader = ({ route }: ScreenProps) =>
  Device.isWeb
    ? { headerShown: false }
    : {
        headerLeft: () => <EpgBackHandler />,
        headerTitle: () => <DatePickerToggler />,
        // The filter button is for phones alone. Route params may be absent, which counts as no
        // active filter.
        headerRight: () => (
          <View style={styles.row}>
            {Device.isPhone ? (
              <FilterToggler
                active={Boolean((route.params as { filterActive?: boolean })?.filterActive)}
              />
            ) : null}
            {iconSearch}
          </View>
        ),
      };

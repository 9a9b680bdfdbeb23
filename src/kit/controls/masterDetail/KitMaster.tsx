/*
 * Turns the options into cells and hands them to the caller's wrapper; the buttons inside are the
 * caller's too. What is decided here is the layout: one column on a phone, wrapping rows on a
 * tablet. It keeps no state: a press goes to `onSelect`, and the marked option comes in from
 * above.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { View } from '../../primitives/View';
import type { MasterButtonInputs, MasterDetailOption, MasterWrapperInputs } from './types';

interface MasterProps<Option> extends Omit<MasterWrapperInputs<Option>, 'children'> {
  options: readonly Option[];
  renderWrapper: (inputs: MasterWrapperInputs<Option>) => ReactNode;
  renderButton: (inputs: MasterButtonInputs) => ReactNode;
}

const styles = StyleSheet.create({
  list: { flex: 1, alignSelf: 'center', justifyContent: 'center' },
  phone: { width: '100%', flexWrap: 'nowrap', flexDirection: 'column' },
  tablet: { marginTop: 73, width: '60%', flexWrap: 'wrap', flexDirection: 'row' },
  tabletCell: { width: 212, height: 120 },
});

/** The list of options. */
export function KitMaster<Option extends MasterDetailOption>({
  isLandscape,
  options,
  onSelect,
  selectedOption,
  renderWrapper,
  renderButton,
}: MasterProps<Option>) {
  // Titles serve as keys, so they must differ within a list. `isActive` compares records, not
  // titles: `selectedOption` has to be one of `options` itself. An option's own index wins over
  // its position: 7 at position 2 gives 7, none gives 2.
  const cells = options.map((option, position) => (
    <View key={option.title} style={Device.isTablet && styles.tabletCell}>
      {renderButton({
        onPress: () => onSelect(option),
        isActive: option === selectedOption,
        title: option.title,
        isLandscape,
        index: option.index || position,
        testID: option.testID,
      })}
    </View>
  ));
  return (
    <Fragment>
      {renderWrapper({
        isLandscape,
        onSelect,
        selectedOption,
        children: (
          <View style={[styles.list, Device.isTablet ? styles.tablet : styles.phone]}>{cells}</View>
        ),
      })}
    </Fragment>
  );
}

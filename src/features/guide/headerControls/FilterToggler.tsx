/*
 * A press only dispatches an event with an empty payload, leaving the opening to its subscribers;
 * active changes nothing but the tint.
 */
import { StyleSheet } from 'react-native';
import { ACTION, EventBus } from '@/base/eventBus';
import { Icon } from '@/ui';

const styles = StyleSheet.create({ icon: { width: 25, height: 25 } });

/** Opens the guide's filter. */
export const FilterToggler = ({ active = false }: { active?: boolean }) => (
  <Icon
    name="filter"
    tintColor={active ? '#00A0DE' : '#FFFFFF'}
    testID="filter_button"
    onPress={() => EventBus.dispatch(ACTION.ON_EPG_FILTER_TOGGLER_PRESS, {})}
    style={styles.icon}
  />
);

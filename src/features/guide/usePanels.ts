import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { Device } from '@/base/device';
import { ACTION, EventBus } from '@/base/eventBus';

/**
 * The day picker and the filter, which the header opens. Header and guide count the openings of the
 * picker each for itself, so whoever closes it must send the event.
 */
export function usePanels(onPickerOpened: () => void) {
  const subscriberId = `tv-guide-component${useId()}`;
  const isFocused = useIsFocused();
  const [displayDatePicker, setDisplayDatePicker] = useState(false);
  const [displayFilters, setDisplayFilters] = useState(false);

  const toggleDatePicker = useEffectEvent(({ toggle = true }: { toggle?: boolean }) => {
    if (!toggle) return;
    if (!displayDatePicker) onPickerOpened();
    setDisplayDatePicker((wasShown) => !wasShown);
  });

  const toggleFilters = () => {
    setDisplayFilters(!displayFilters);
    if (displayDatePicker && !displayFilters && !Device.isTablet) {
      EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, { toggle: true });
    }
  };
  const onFilterToggler = useEffectEvent(toggleFilters);

  // Every section may have a guide open: only the one on screen is meant.
  useEffect(() => {
    if (!isFocused) return undefined;
    EventBus.subscribe(ACTION.ON_EPG_DATE_SELECT, (event) => toggleDatePicker(event), subscriberId);
    EventBus.subscribe(ACTION.ON_EPG_FILTER_TOGGLER_PRESS, () => onFilterToggler(), subscriberId);
    return () => EventBus.unsubscribe(subscriberId);
  }, [isFocused, subscriberId]);

  return { displayDatePicker, displayFilters, toggleFilters };
}

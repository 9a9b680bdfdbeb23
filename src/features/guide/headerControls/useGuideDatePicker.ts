import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useId, useState } from 'react';
import { ACTION, EventBus } from '@/base/eventBus';
import { useReturnOnLaterDay } from '../useReturnOnLaterDay';

/** Opens or closes the day picker of the guide on screen. */
export const toggleDatePicker = () => EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, {});

/**
 * What the guide's header knows of the guide's day picker. Every section may have a guide open;
 * only the one on screen listens.
 */
export function useGuideDatePicker(subscriber: string) {
  const id = subscriber + useId();
  const [isOpen, setIsOpen] = useState(false);
  const [selectedDate, setSelectedDate] = useState(() => new Date());

  // The guide then begins afresh with the present day.
  useReturnOnLaterDay(() => setSelectedDate(new Date()));
  useFocusEffect(
    useCallback(() => {
      EventBus.subscribe(
        ACTION.ON_EPG_DATE_SELECT,
        ({ date, toggle = true }) => {
          if (toggle) setIsOpen((wasOpen) => !wasOpen);
          if (date) setSelectedDate(new Date(date));
        },
        id,
      );
      return () => EventBus.unsubscribe(id);
    }, [id]),
  );

  return { isOpen, selectedDate };
}

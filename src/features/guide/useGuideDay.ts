import { useState } from 'react';
import { Device } from '@/base/device';
import { ACTION, EventBus } from '@/base/eventBus';
import type { EpgGridFilter } from './components/EpgDayPicker';
import { useReturnOnLaterDay } from './useReturnOnLaterDay';

const openDay = () => {
  const now = new Date();
  return { now, selectedDate: now, dateSelection: 0 };
};

/** The day on show and the one that counts as today. */
export function useGuideDay() {
  const [day, setDay] = useState(openDay);
  const selectDate = (selectedDate: Date, now: Date) =>
    setDay({ now, selectedDate, dateSelection: day.dateSelection + 1 });

  useReturnOnLaterDay(() => {
    const now = new Date();
    selectDate(now, now);
  });

  return {
    ...day,
    /** For a list of days that opens after midnight. */
    updateNow: () => setDay((previous) => ({ ...previous, now: new Date() })),
    filterByDate({ filters: [choice] }: EpgGridFilter) {
      if (!choice) return;
      selectDate(choice.value, day.now);
      // The header shows the day. Its picker stays open on tablets only.
      EventBus.dispatch(ACTION.ON_EPG_DATE_SELECT, {
        date: choice.value,
        toggle: !Device.isTablet,
      });
    },
  };
}

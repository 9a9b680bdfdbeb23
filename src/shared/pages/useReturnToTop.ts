import {
  type EventArg,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { MINUTE } from '@/base/time/units';
import { hasLessMotion } from '@/platform/motion';
import { useScrollTo } from '@/ui';

/** An older page begins anew, with what the back end has by then. */
const FRESH = 10 * MINUTE;

type SectionPress = EventArg<'sectionPress', true>;

function findOuter(navigation: NavigationProp<ParamListBase>): NavigationProp<ParamListBase>[] {
  const parent = navigation.getParent();
  return parent ? [parent, ...findOuter(parent)] : [];
}

/**
 * For the first page of a section. The menu's entry of the section that is open leads back to it: with
 * this it stays as it is and only scrolls to its top, while other pages are built anew.
 */
export function useReturnToTop() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const scroller = useRef<ScrollViewInstance>(null);
  const { scrollTo, onReturn } = useScrollTo(scroller);
  const openedAt = useRef(0);

  const goToTop = useEffectEvent((event: SectionPress) => {
    if (Date.now() - openedAt.current > FRESH) return;
    event.preventDefault();
    scrollTo({ y: 0 }, !hasLessMotion());
  });
  useEffect(() => {
    openedAt.current = Date.now();
    // The section is one of them; nobody else sends this event.
    const subscriptions = findOuter(navigation).map((outer) =>
      outer.addListener(
        'sectionPress' as never,
        ((event: SectionPress) => goToTop(event)) as never,
      ),
    );
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [navigation]);

  /** `onReturn`: to call with each layout of the page. */
  return { scroller, onReturn };
}

/*
 * Shows a horizontal row of full-window slides and leads to the main page when it is closed. The
 * scroll position feeds two things: an animated offset from which each slide computes its own
 * fade, and a rounded page index that drives the dots and brings the view back in line when the
 * window's width changes. The close button and the slides' own buttons share one action, which
 * records the completion and replaces the navigation history.
 */
import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { DEVICE_STORAGE_ACTIONS } from '@/base/storage';
import type { ModalRoutes } from '@/models/routes';
import { hasLessMotion } from '@/platform/motion';
import { useStore } from '@/state/store';
import { ModalHeader } from '@/ui';
import { OnboardingSlide } from './OnboardingSlide';
import { PageDots } from './PageDots';

/** The introduction that a new installation shows until the viewer has closed it once. */
export function Onboarding() {
  const navigation = useNavigation<NavigationProp<ModalRoutes>>();
  const { params } = useRoute<RouteProp<ModalRoutes, 'Onboarding'>>();
  const dispatch = useStore((store) => store.deviceStorageDispatch);
  const { width, height } = useWindowDimensions();
  const carousel = useRef<ComponentRef<typeof ScrollView>>(null);
  // The initializer function creates the animated value once, so the scroll event and the slides
  // keep sharing the same one over later renders.
  const [offset] = useState(() => new Animated.Value(0));
  const [activeIndex, setActiveIndex] = useState(0);

  const custom = params?.customOnboardingItems ?? [];
  // An empty custom list counts as none, so the configured items are used.
  const items = custom.length > 0 ? custom : APP_CONSTANTS.ONBOARDING_CONFIG.items;

  const close = () => {
    // The flag is set before the reset, which makes Main the only route, so going back can't
    // reopen the introduction.
    dispatch({ type: DEVICE_STORAGE_ACTIONS.setOnboardingCompleted, payload: true });
    navigation.reset({ index: 0, routes: [{ name: 'Main' }] });
  };

  const snapTo = (index: number) =>
    carousel.current?.scrollTo({ x: index * width, animated: !hasLessMotion() });

  // After a turn the slide in view would lie between two pages.
  const settle = useEffectEvent((pageWidth: number) => {
    // As an effect event this reads the latest activeIndex, while the effect runs again only for a
    // new width. On page 2, a turn from 400 to 800 moves x from 800 to 1600.
    carousel.current?.scrollTo({ x: activeIndex * pageWidth, animated: false });
  });
  useEffect(() => settle(width), [width]);

  // Rounding changes the page halfway: at width 400, x 190 still gives 0 and x 210 gives 1.
  const follow = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
    setActiveIndex(Math.round(nativeEvent.contentOffset.x / width));

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        ref={carousel}
        testID="onboarding_carousel"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: false,
          listener: follow,
        })}
      >
        {items.map((item, index) => (
          <OnboardingSlide
            // The list never changes while the page is open.
            key={item.getTitle() + String(index)}
            item={item}
            index={index}
            size={{ width, height }}
            offset={offset}
            onClose={close}
          />
        ))}
      </Animated.ScrollView>
      <PageDots count={items.length} activeIndex={activeIndex} onPress={snapTo} />
      <View style={styles.close}>
        <ModalHeader onPress={close} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  close: { position: 'absolute', top: 0, right: 0 },
});

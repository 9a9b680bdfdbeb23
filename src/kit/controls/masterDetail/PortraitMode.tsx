/*
 * Lays a detail panel over a list of options and moves between the two. Choosing in the list opens
 * the panel and reports the option upward; going back closes it and reports undefined. Whether the
 * panel is open is kept here, while the chosen option belongs to the parent, so both are changed
 * together. `useSlidingPanel` takes the open flag and a way to close, and gives back the shift and
 * the gesture handlers.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Interactable } from '../../primitives/Interactable';
import { View } from '../../primitives/View';
import { useInert } from '../../utilities/useInert';
import { KitMaster } from './KitMaster';
import type { DetailInputs, MasterDetailOption, MasterDetailRenderers } from './types';
import { useSlidingPanel } from './useSlidingPanel';

export interface PortraitModeProps<Option> extends MasterDetailRenderers<Option> {
  isLandscape: boolean;
  selectedOption?: Option;
  /** How far the detail slides. */
  width: number;
  /** Marked in the list. */
  defaultOption?: Option;
  setSelectedOption: (option?: Option) => void;
}

const styles = StyleSheet.create({
  layout: { flex: 1, overflow: 'hidden' },
  list: { flex: 1 },
  panel: { position: 'absolute', width: '100%', height: '100%' },
  away: { display: 'none' },
});

const onlyChildren = ({ children }: { children: ReactNode }) => children;

const emptyDetail = ({ onBack }: Pick<DetailInputs<never>, 'onBack'>): ReactNode => (
  <Interactable onPress={onBack} />
);

interface DetailProps<Option>
  extends Omit<DetailInputs<Option>, 'selectedOption'>,
    Pick<MasterDetailRenderers<Option>, 'extraDetailParams'> {
  /**
   * May be missing: the detail is drawn even while the panel is closed.
   */
  selectedOption?: Option;
  renderDetail: (inputs: DetailInputs<Option>) => ReactNode;
}

/** The detail of the chosen option. */
export function Detail<Option extends MasterDetailOption>({
  selectedOption,
  renderDetail,
  extraDetailParams,
  ...rest
}: DetailProps<Option>) {
  // An option's own renderer wins over the shared one, and it alone receives `extraDetailParams`.
  if (selectedOption?.renderDetail) {
    return selectedOption.renderDetail({ selectedOption, extraDetailParams, ...rest });
  }
  // With nothing chosen the shared renderer gets an empty record: it can read fields of
  // `selectedOption` without a check, but must expect them to be undefined.
  return renderDetail({ selectedOption: selectedOption ?? {}, ...rest });
}

/** The list, and above it the detail that slides in. */
export function PortraitMode<Option extends MasterDetailOption>({
  isLandscape,
  selectedOption,
  width,
  defaultOption,
  setSelectedOption,
  options = [],
  renderMasterWrapper = onlyChildren,
  renderMasterButton,
  renderDetail = emptyDetail,
  disableGesture = false,
  extraDetailParams,
}: PortraitModeProps<Option>) {
  // Separate from `selectedOption`: an option handed in from outside does not open the panel, only
  // `openDetail` does.
  const [isDetailOpened, setDetailOpened] = useState(false);
  const list = useRef<ComponentRef<typeof View>>(null);
  useInert(list, isDetailOpened);

  function openDetail(option: Option) {
    setDetailOpened(true);
    setSelectedOption(option);
  }
  function closeDetail() {
    setDetailOpened(false);
    // The detail loses its option together with the flag, so it is drawn without one from here on.
    // In `KitMasterDetail` the mark in the list then returns to the first option.
    setSelectedOption(undefined);
  }
  const { shift, isAway, panHandlers } = useSlidingPanel({
    isOpen: isDetailOpened,
    width,
    close: closeDetail,
  });
  // The list stays mounted under the panel, so it has to be hidden from screen readers while
  // covered: one property does this on iOS, the other on Android. With `disableGesture` the panel
  // gets no pan handlers, and closing is left to `onBack`.
  return (
    <View style={styles.layout}>
      <View
        ref={list}
        accessibilityElementsHidden={isDetailOpened}
        importantForAccessibility={isDetailOpened ? 'no-hide-descendants' : 'auto'}
        style={styles.list}
      >
        <KitMaster
          isLandscape={isLandscape}
          options={options}
          onSelect={openDetail}
          selectedOption={defaultOption}
          renderWrapper={renderMasterWrapper}
          renderButton={renderMasterButton}
        />
      </View>
      <Animated.View
        {...(disableGesture ? null : panHandlers)}
        style={[styles.panel, isAway && styles.away, { transform: [{ translateX: shift }] }]}
      >
        <Detail
          selectedOption={selectedOption}
          renderDetail={renderDetail}
          onBack={closeDetail}
          isLandscape={isLandscape}
          isDetailOpened={isDetailOpened}
          extraDetailParams={extraDetailParams}
        />
      </Animated.View>
    </View>
  );
}

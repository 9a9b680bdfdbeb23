import { StackActions, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { Device, lockToPortrait } from '@/base/device';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import type { SectionRoutes } from '@/models/routes';
import { ContentWrapper } from '@/shared/browse';
import { usePushPage } from '@/shared/pages';
import { NavigationHelperContext } from '@/state/contexts/navigationHelper';
import { replacePage } from '@/state/manager';
import { NavigationPicker, NoDataText } from '@/ui';
import { DetailsContent } from './content/DetailsContent';
import { usePinGate } from './content/usePinGate';
import { getPickerItemByType, getPickerItems } from './item/picker';
import { useDetails } from './item/useDetails';

type DetailsParams = SectionRoutes['Details'];

/** Closes this page and no other, also when it is not the one on the screen any more. */
function useClose() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...StackActions.pop(), source: key, target });
  };
}

function SiblingPicker({ item, parentItem }: { item: ItemModel; parentItem: ItemModel }) {
  const navigation = useNavigation();
  const passGate = usePinGate();
  const { updateSeriesDetail } = useRoute().params as DetailsParams;
  const close = () => navigation.setParams({ navigationPickerHeaderIsToggled: false });
  return (
    <NavigationPicker
      isDisplayed
      items={getPickerItems(parentItem, item)}
      selectedItem={getPickerItemByType(item)}
      onClose={close}
      onSelect={({ item: chosen }) => {
        close();
        passGate(chosen, () =>
          navigation.dispatch(
            replacePage('Details', { item: chosen, parentItem, updateSeriesDetail }),
          ),
        );
      }}
    />
  );
}

function Content({ item, params }: { item: ItemModel; params: DetailsParams }) {
  const navigation = useNavigation();
  const pushPage = usePushPage();
  const { parentItem, navigationPickerHeaderIsToggled: isPickerOpen, updateSeriesDetail } = params;
  const close = useClose();
  const details = useDetails(item, { onGone: close, offersResume: true });
  const scroller = useRef<ScrollViewInstance>(null);

  useEffect(() => {
    if (isPickerOpen) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [isPickerOpen]);

  const { isOnAir, item: shown } = details;
  const isEpisode = shown.modelType === ITEM_TYPES.VOD && Boolean(shown.data.serieId);
  useEffect(() => {
    if (isOnAir !== (params.isOnAir ?? false)) navigation.setParams({ isOnAir });
  }, [navigation, isOnAir, params.isOnAir]);
  useEffect(() => {
    if (isEpisode !== (params.isEpisode ?? false)) navigation.setParams({ isEpisode });
  }, [navigation, isEpisode, params.isEpisode]);

  const updateItem = (isForced: boolean) => {
    updateSeriesDetail?.();
    void details.updateItem(isForced);
  };
  return (
    <>
      {parentItem && isPickerOpen ? <SiblingPicker item={item} parentItem={parentItem} /> : null}
      <DetailsContent
        details={details}
        handed={item}
        updateItem={updateItem}
        onGone={close}
        onMoviePress={(film) => pushPage('Details', { item: film })}
        scrollRef={scroller}
      />
    </>
  );
}

/** One item of any kind. */
export function DetailsPage() {
  const params = (useRoute().params ?? {}) as DetailsParams;
  const { item } = params;
  // A link from a page above may lead back to this one with another item.
  const [visit, setVisit] = useState({ item, number: 0 });
  if (visit.item !== item) setVisit({ item, number: visit.number + 1 });

  const { setCurrentScreen } = use(NavigationHelperContext);
  const announce = useEffectEvent(() => setCurrentScreen('detail'));
  useEffect(() => announce(), []);
  useFocusEffect(
    useCallback(() => {
      if (Device.isPhone) void lockToPortrait();
    }, []),
  );
  return (
    <ContentWrapper noScrollView>
      {item ? <Content key={visit.number} item={item} params={params} /> : <NoDataText />}
    </ContentWrapper>
  );
}

/*
 * Gives the gallery its samples of content: promos, texts, boxes, a two-pane layout, an asset
 * list, a wizard and backgrounds. The data is fixed and made up in this module, and the shared
 * handler does nothing, so no section needs state. Sections often show one component several
 * times, with full data, overlong text and missing fields, to let the edge cases be seen side by
 * side.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import {
  Column,
  type GallerySection,
  LONG_TEXT,
  PICTURE,
  Row,
  Screen,
} from '@/kit/gallerySamples/frames';
import { Background } from '../background/Background';
import { SplashScreen } from '../background/SplashScreen';
import { AssetList } from '../content/AssetList';
import { CategoryLink } from '../content/CategoryLink';
import { ExpandableText } from '../content/ExpandableText';
import { Promo } from '../content/Promo';
import { Wizard } from '../content/Wizard';
import { MasterDetail } from '../masterDetail/MasterDetail';
import { CustomNavTitle } from '../widgets/CustomNavTitle';
import { Hr } from '../widgets/Hr';
import { InfoBox } from '../widgets/InfoBox';
import { LineIndicator } from '../widgets/LineIndicator';
import { NoDataText } from '../widgets/NoDataText';
import { Rating } from '../widgets/Rating';
import { TextHeader } from '../widgets/TextHeader';

/**
 * Six copies of a sentence that holds a bare ampersand and a bold tag, so both length and markup
 * are put to the test.
 */
const STORY = `${LONG_TEXT} & <b>iní</b>. `.repeat(6);
const ignore = () => {};
/**
 * Stands in for a programme where a sample needs only its title; the object has no other member.
 */
const titled = (title: string) => ({ getTitle: () => title });

const styles = StyleSheet.create({
  text: { color: Theme.primaryTextColor, fontFamily: Theme.regularFont, fontSize: 18 },
  header: { height: 60, flexDirection: 'row' },
});

/**
 * One button of each of the three types. Only the ACTION one has an address; the other two leave
 * it empty.
 */
const SLIDE_BUTTONS = [
  { order: 1, type: 'PREVIOUS' as const, name: 'Späť', externalUrl: '' },
  { order: 2, type: 'NEXT' as const, name: 'Ďalej', externalUrl: '' },
  { order: 3, type: 'ACTION' as const, name: 'Otvoriť', externalUrl: 'https://www.example.com' },
];
/**
 * `slice(1, 2)` takes index 1 alone, so the first slide offers just NEXT, while the second offers
 * all three buttons.
 */
const SLIDES = [
  { image: PICTURE, buttonsInOrder: SLIDE_BUTTONS.slice(1, 2) },
  { image: PICTURE, buttonsInOrder: SLIDE_BUTTONS },
];

export const contentSections: GallerySection[] = [
  {
    title: 'Promo',
    keywords: 'banner programme',
    // The cases run from full to empty: all fields with a long title, a blocked item at progress
    // 0, an item with neither picture nor progress, and last no data at all.
    render: () => (
      <Column>
        <Promo
          onItemPress={ignore}
          data={{
            item: titled(LONG_TEXT),
            header: 'Film',
            subTitle: 'Jednotka | 20:30',
            progress: 40,
            imageUrl: PICTURE,
          }}
        />
        <Promo
          onItemPress={ignore}
          data={{ item: titled('Zamknuté'), isBlocked: true, progress: 0, imageUrl: PICTURE }}
        />
        <Promo onItemPress={ignore} data={{ item: titled('Bez obrázka'), header: 'Seriál' }} />
        <Promo onItemPress={ignore} data={null} />
      </Column>
    ),
  },
  {
    title: 'Texts',
    keywords: 'expandable more less category link rating',
    // The long story and the single long text go through the same component, so its handling of
    // different lengths can be compared.
    render: () => (
      <Column>
        <ExpandableText text={STORY} />
        <ExpandableText text={LONG_TEXT} />
        <CategoryLink title="Všetky filmy" onPress={ignore} hasBottomDivider />
        <CategoryLink title={LONG_TEXT} onPress={ignore} hasBottomDivider />
        <Rating value={3} />
      </Column>
    ),
  },
  {
    title: 'Lines and boxes',
    keywords: 'hr progress indicator info box header title no data',
    // The second indicator gets 150 where the first gets 40, to show what becomes of a value above
    // 100. The header and the empty-data text stand in views of fixed height, 60 and 80, which
    // bounds the room they have.
    render: () => (
      <Column>
        <Hr />
        <LineIndicator progress={40} />
        <LineIndicator progress={150} color={Theme.positiveColor} />
        <InfoBox message={`Nepodarilo sa prihlásiť. ${LONG_TEXT}`} />
        <InfoBox message="Heslo bolo zmenené." isPositive />
        <TextHeader title="Moje nahrávky" />
        <View style={styles.header}>
          <CustomNavTitle primaryText="Výsledky" secondaryText="(12)" />
        </View>
        <View style={{ height: 80 }}>
          <NoDataText />
        </View>
      </Column>
    ),
  },
  {
    title: 'Master and detail',
    keywords: 'settings layout panes',
    // The first option has only a title, the second brings its own detail through `renderDetail`,
    // so both ways of filling the detail pane are covered.
    render: () => (
      <Screen isWide>
        <MasterDetail
          navigation={{ navigate: ignore }}
          options={[
            { title: 'Jazyk' },
            {
              title: 'Zariadenia',
              renderDetail: () => <Text style={styles.text}>Own detail</Text>,
            },
          ]}
        />
      </Screen>
    ),
  },
  {
    title: 'Asset list',
    // `isLoading` is set although there are items, which shows the list in the middle of loading
    // more. The two items differ in shape: the 'vod' one wraps its title in `value` and its
    // picture in `path`, the 'tv' one has a plain `name` and unwrapped pictures.
    render: () => (
      <Column>
        <AssetList
          isLoading
          items={[
            {
              modelType: 'vod',
              getId: () => 1,
              data: { titles: [{ value: LONG_TEXT }], images: [{ path: PICTURE }] },
            },
            { modelType: 'tv', getId: () => 2, data: { name: 'Správy', images: [PICTURE] } },
          ]}
        />
      </Column>
    ),
  },
  {
    title: 'Wizard',
    keywords: 'slides',
    // Both orientations get the same slides, so the sample has content whichever set the wizard
    // takes.
    render: () => (
      <Screen>
        <Wizard data={{ portraitSlides: SLIDES, lanscapeSlides: SLIDES }} />
      </Screen>
    ),
  },
  {
    title: 'Background and splash',
    keywords: 'picture screen',
    render: () => (
      <Row>
        <Screen>
          <Background />
        </Screen>
        <Screen>
          <Background customImage={PICTURE} />
        </Screen>
        <Screen>
          <SplashScreen />
        </Screen>
      </Row>
    ),
  },
];

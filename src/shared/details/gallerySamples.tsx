import { ScrollView } from 'react-native';
import { type GallerySection, LONG_TEXT, Row, Screen } from '@/kit/gallerySamples/frames';
import { VODModel } from '@/models/items';
import { getInfoListItems } from '@/models/rules/assetHelpers';
import { AssetDetail } from './AssetDetail';
import { InfoList } from './InfoList';

const STORY = `<p>${LONG_TEXT} & <b>tučné</b> slovo, <a href="https://www.example.com">odkaz</a>.</p>`;

const FILM = new VODModel(
  {
    id: 1,
    titles: [{ locale: 'sk', value: LONG_TEXT }],
    titleOriginal: 'The Most Unusual Adventures',
    descriptions: [{ locale: 'sk', value: STORY.repeat(8) }],
    duration: 5400,
    releaseYear: 2021,
    productionCountries: 'SK, CZ',
    csfdRating: 73,
    director: { commaDelimitedFullNames: 'Bo Ray' },
    actors: {
      commaDelimitedFullNames: 'Ana Doe, Eva Lee, Ján Novák, Mária Kováčová, Peter Horváth',
    },
  },
  'sk',
);

export const detailSections: GallerySection[] = [
  {
    title: 'Details of an item',
    keywords: 'asset info list facts description',
    render: () => (
      <Row>
        {[false, true].map((isSingleColumn) => (
          <Screen key={String(isSingleColumn)}>
            <ScrollView>
              <AssetDetail item={FILM} isPlayerInfo={isSingleColumn} />
              <InfoList items={getInfoListItems(FILM, 'sk')} isSingleColumn={isSingleColumn} />
            </ScrollView>
          </Screen>
        ))}
      </Row>
    ),
  },
];

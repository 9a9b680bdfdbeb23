/*
 * Draws a heading and, under it, a rail of tiles from one page section. The section's assets are
 * cut to `itemLimit` and joined with the tiles of editors and, where assets were left out, a tile
 * that leads to the whole list. `useSingleRowItem` takes that array and gives back the function
 * that draws a tile and the height of the pictures, which `RailList` puts on the screen. Inputs
 * that the row does not take out for itself travel to that hook in `rail`. The heading and its
 * chevron call `onSeeAllItemPress` with the section.
 */
import { useTranslation } from 'react-i18next';
import type { FlatListProps } from 'react-native';
import { IconButtonMain } from '../../controls/iconButton/IconButtonMain';
import { ActivityIndicator } from '../../primitives/ActivityIndicator';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { overridable } from '../../runtime/overridable';
import { createThemedStyles, type StyleFunction } from '../../theme/createThemedStyles';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { createTestIDGetter } from '../../utilities/createTestIDGetter';
import { Packshot_Tarsil_ForwardRef } from '../packshot/Packshot';
import {
  getPackshotStyles,
  type PackshotSheet,
  type PackshotStyles,
} from '../packshot/packshotStyles';
import { RailList } from './RailList';
import { type RailItem, SEE_ALL_ITEM_ID, transformItems } from './railItem';
import { getSingleRowStyles, pickStyle, type SingleRowSheet } from './singleRowStyles';
import { SINGLE_ROW_TEST_IDS } from './testIds';
import {
  type RenderPackshot,
  type SingleRowItemInputs,
  useSingleRowItem,
} from './useSingleRowItem';

export interface SingleRowProps
  extends Omit<
    SingleRowItemInputs,
    'limitedArray' | 'renderPackshot' | 'testId' | 'isGeoBlocked' | 'showOnlyHours'
  > {
  /** The most assets that are shown. */
  itemLimit?: number;
  /** Offers the way to the whole list where it is longer. */
  showSeeAll?: boolean;
  title?: string;
  textColor?: string;
  renderPackshot?: RenderPackshot;
  /** Laid over the list's own inputs. */
  flatListProps?: Partial<FlatListProps<RailItem>>;
  styles?: StyleFunction<SingleRowSheet>;
  testId?: string;
}

const NO_LIMIT = 999_999;
const CHEVRON = { iconFont: 'materialIcons', iconName: 'chevron-right' };
const CHEVRON_SIZE = 20;
const NO_MARGIN = { marginBottom: 0 };

/** In a rail the pictures begin where its title does. */
const getAlignedStyles = createThemedStyles<PackshotSheet>((_reading, theme) => {
  // The two styles are changed on copies, since genre tiles use the sheet of `getPackshotStyles`
  // without these changes.
  const sheet = getPackshotStyles(theme);
  return {
    ...sheet,
    item: { ...sheet.item, paddingLeft: 0 },
    imageContainer: { ...sheet.imageContainer, alignSelf: 'flex-start' },
  };
});

const getTileStyles: PackshotStyles = (theme, isGenre) =>
  isGenre ? getPackshotStyles(theme, isGenre) : getAlignedStyles(theme);

/**
 * `styles` stands before the spread, so a `styles` among the props wins. `SingleRowView` compares
 * `renderPackshot` with this very function to tell whether the tiles are its own, so a wrapper
 * that draws the same tile counts as a custom one.
 */
export const defaultRenderPackshot: RenderPackshot = (props) => (
  <Packshot_Tarsil_ForwardRef styles={getTileStyles} {...props} />
);

function SingleRowView({
  itemLimit = NO_LIMIT,
  showSeeAll = true,
  title = '',
  textColor,
  renderPackshot = defaultRenderPackshot,
  flatListProps,
  styles = getSingleRowStyles,
  testId = 'single_row',
  ...rail
}: SingleRowProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { color } = readTheme(theme);
  const { section, onSeeAllItemPress } = rail;
  const { items, additionalItems, rowId } = section;
  const sheet = styles(theme);
  const getTestID = createTestIDGetter(testId);
  const seeAllTestID = getTestID(SINGLE_ROW_TEST_IDS.SHOW_ALL_BUTTON);

  // Tiles of editors do not count: 20 assets with a limit of 12 give 12 and the way to the rest,
  // while exactly 12 give no such way. Missing assets count as 0.
  const hasSeeAll = showSeeAll && (items?.length ?? 0) > itemLimit;
  const seeAll = { title: t('asset.showAll'), isSeeAll: true, testID: seeAllTestID };
  // `transformItems` appends one shared object without a title, so the translated words go on a
  // copy of it.
  const limitedArray = transformItems(section, itemLimit, hasSeeAll).map((item) =>
    item.id === SEE_ALL_ITEM_ID ? { ...item, ...seeAll } : item,
  );
  const { renderItem, pictureHeight } = useSingleRowItem({
    ...rail,
    limitedArray,
    renderPackshot,
    testId,
  });
  const openAll = () => onSeeAllItemPress?.(section);
  // Without a title the chevron goes too, and the tile at the end remains as the way to the whole
  // list. The spinner stands for a section that has neither list; an empty array draws an empty
  // rail. Tiles also count as equal where none names a width, as undefined equals undefined.
  return (
    <View testID={testId} style={[pickStyle(sheet, 'container', rowId), rail.isGenre && NO_MARGIN]}>
      {title ? (
        <View style={sheet.titleContainer}>
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            testID={getTestID(SINGLE_ROW_TEST_IDS.TITLE)}
            onPress={hasSeeAll ? openAll : undefined}
            style={[pickStyle(sheet, 'title', rowId), { color: textColor || color.textPrimary }]}
          >
            {title}
          </Text>
          {hasSeeAll ? (
            <View style={sheet.titleIconContainer}>
              <IconButtonMain
                testID={seeAllTestID}
                accessibilityLabel={`${seeAll.title}: ${title}`}
                icon={CHEVRON}
                color={color.textPrimary}
                iconSize={CHEVRON_SIZE}
                additionalContainerStyles={sheet.seeAllButtonContainer}
                onPress={openAll}
              />
            </View>
          ) : null}
        </View>
      ) : null}
      {items || additionalItems ? (
        <RailList
          items={limitedArray}
          renderItem={renderItem}
          contentStyle={pickStyle(sheet, 'content', rowId)}
          pictureHeight={pictureHeight}
          hasEqualTiles={
            renderPackshot === defaultRenderPackshot &&
            limitedArray.every((item) => item.packshotWidth === limitedArray[0]?.packshotWidth)
          }
          flatListProps={flatListProps}
        />
      ) : (
        <ActivityIndicator size="large" color={color.textPrimary} style={sheet.indicator} />
      )}
    </View>
  );
}

/** A titled row of tiles that scrolls sideways. */
export const SingleRow = overridable(SingleRowView, 'SingleRow');

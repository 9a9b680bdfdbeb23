/*
 * Draws a banner from one record: a picture with shading, then texts, a lock and a progress line
 * laid over it. While the record is null a spinner holds the place. A press hands the item and its
 * record back to the owner. The one piece of state is the address of a picture that failed, which
 * is swapped for a placeholder.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Theme } from '@/base/theme';
import type { ContentItemModel } from '@/models/items';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import { LinearGradient } from '@/platform/gradient';
import { Icon } from '../icon/Icon';
import { Picture } from '../picture/Picture';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { ActivityIndicator } from '../widgets/ActivityIndicator';
import { LineIndicator } from '../widgets/LineIndicator';

export interface PromoData {
  item?: Pick<ContentItemModel, 'getTitle'>;
  /** Category line above the title. */
  header?: string;
  /** In place of the item's own, which a lock may hide. */
  title?: string;
  subTitle?: string;
  /** By the age rating. */
  isBlocked?: boolean;
  /**
   * Adds the lock alone; isBlocked adds the lock and dims the picture as well.
   */
  isAdultLocked?: boolean;
  /** Elapsed share in percent. */
  progress?: number;
  /**
   * Without an address no picture is attempted, and the banner shows a plain grey ground.
   */
  imageUrl?: string;
}

/**
 * Generic over the record, so that onItemPress gets the caller's own type back, with fields this
 * banner doesn't know.
 */
interface PromoProps<Data extends PromoData> {
  /** Null while it loads. */
  data?: Data | null;
  /**
   * The item is undefined when the record has none, so a handler has to allow for that.
   */
  onItemPress: (item: Data['item'], data: Data) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Shared by the spinner's box and the banner, so the content below doesn't jump when the record
 * arrives.
 */
const HEIGHT = 202;
/**
 * Dark at the left edge and clear at the right one, to keep texts readable on a bright picture.
 */
const SHADE = ['rgba(0,0,0,0.9)', 'rgba(0,0,0,0.0)'] as const;
const GROUND = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)'] as const;
/**
 * Gradient points are shares of the box, from 0 to 1. Both have the same y, so the shade runs
 * straight across.
 */
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const styles = StyleSheet.create({
  loading: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  // As the place of a banner looks before its programme is known.
  picture: { height: HEIGHT, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.06)' },
  noPicture: { backgroundColor: '#333333' },
  shade: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 300 },
  // Long titles reach beyond the shade at the side.
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 140 },
  // Like that of blocked tiles.
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(46, 47, 49, 0.56)' },
  texts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 11,
    paddingVertical: 21,
  },
  text: { fontFamily: Theme.regularFont, fontSize: 18, color: Theme.primaryTextColor },
  line: { width: 15, height: 1.8, marginVertical: 5, backgroundColor: Theme.primaryTextColor },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flexShrink: 1,
    maxWidth: '90%',
    fontFamily: Theme.ultraFont,
    fontSize: 27,
    color: Theme.primaryTextColor,
  },
  lock: { width: 25, height: 25, marginLeft: 8 },
  progress: {
    position: 'absolute',
    bottom: 0,
    height: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});

/** A large banner for one programme. */
export function Promo<Data extends PromoData>({
  data = {} as Data,
  onItemPress,
  style,
  testID = 'promo',
}: PromoProps<Data>) {
  /** Kept with the address, so that another picture gets its own try. */
  const [failedUrl, setFailedUrl] = useState('');
  // Null alone means loading: undefined has become an empty record through the default, and draws
  // an empty banner. The state hook stands above this return because hooks must run in the same
  // order on each render.
  if (!data) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator />
      </View>
    );
  }
  const { item, header, subTitle, isBlocked, isAdultLocked, progress = 0, imageUrl } = data;
  // The record's own title wins even when it is an empty string, since `??` passes over just null
  // and undefined; the banner then has no title line. With neither a title nor an item the result
  // is undefined, and the line is left out too.
  const title = data.title ?? (item && getAssetTitle(item));
  // Later children paint over earlier ones, so picture, dimmer or shade, ground, texts and
  // progress must keep this order. Should the placeholder fail too, onError stores the address
  // already held, which changes no state and so starts no loop.
  return (
    <PressArea
      testID={testID}
      onPress={() => onItemPress?.(item, data)}
      hoverStyle={hoverStyles.picture}
    >
      <View style={[styles.picture, !imageUrl && styles.noPicture, style]}>
        {imageUrl ? (
          <Picture
            source={imageUrl === failedUrl ? APP_CONSTANTS.TV_PLACEHOLDER : imageUrl}
            fit="cover"
            fadesIn
            onError={() => setFailedUrl(imageUrl)}
          />
        ) : null}
        {isBlocked ? (
          <View style={styles.dimmer} />
        ) : (
          <LinearGradient colors={SHADE} start={LEFT} end={RIGHT} style={styles.shade} />
        )}
        <LinearGradient colors={GROUND} style={styles.ground} />
        <View style={styles.texts}>
          {header ? (
            <>
              <Text numberOfLines={1} style={styles.text}>
                {header}
              </Text>
              <View style={styles.line} />
            </>
          ) : null}
          <View style={styles.titleRow}>
            {title ? (
              <Text numberOfLines={2} style={styles.title}>
                {title.toUpperCase()}
              </Text>
            ) : null}
            {isBlocked || isAdultLocked ? <Icon name="lock" style={styles.lock} /> : null}
          </View>
          {subTitle ? (
            <Text numberOfLines={2} style={styles.text}>
              {subTitle}
            </Text>
          ) : null}
        </View>
        <LineIndicator progress={progress} style={styles.progress} />
      </View>
    </PressArea>
  );
}

/*
 * Lays out the head of an item's details from top to bottom: channel logo, title, episode numbers,
 * subtitle, recording icons, star rating, the caller's children and the description. Most parts
 * are drawn only if the item has the data for them, so one component serves different kinds of
 * items. `RecordingIcons` looks up the item's recording by itself. The only state is in the
 * expandable description, which is reset through its key.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import {
  EMPTY_STRING_REGEXP,
  getAssetDescription,
  getAssetSubtitle,
  getAssetTitle,
  getEpisodeNumbers,
  isTvLikeType,
  ratingToStars,
} from '@/models/rules/assetHelpers';
import {
  getRecordIconByType,
  getRecordingForItem,
  type RecordedItem,
} from '@/models/rules/recordingHelpers';
import { ExpandableText, Hr, Icon, Rating } from '@/ui';

interface AssetDetailProps {
  item: ItemModel;
  style?: StyleProp<ViewStyle>;
  /**
   * Replaces the default style and is not merged with it, so a caller has to pass a complete one.
   * It applies to the episode numbers as well as the subtitle.
   */
  subtitleStyle?: StyleProp<TextStyle>;
  /** The form of the panel in the player. */
  isPlayerInfo?: boolean;
  /** The popup of the web layout, which has room for a larger logo. */
  isDetailsPopupAndWeb?: boolean;
  /** Between the rating and the description. */
  children?: ReactNode;
}

/**
 * In characters; a longer description starts out cut and can be expanded.
 */
const DESCRIPTION_LENGTH = 400;
const LOGO_SIZE = 2.4 * Theme.BU;
const LARGE_LOGO_SIZE = 3 * Theme.BU;

const styles = StyleSheet.create({
  // Most logos are wide, and too small to read in a square.
  logo: { width: 2 * LOGO_SIZE, height: LOGO_SIZE },
  largeLogo: { width: 2 * LARGE_LOGO_SIZE, height: LARGE_LOGO_SIZE, marginTop: 40 },
  shortRule: {
    width: '5%',
    height: 1.8,
    marginVertical: 12,
    backgroundColor: Theme.primaryTextColor,
  },
  title: { fontSize: Theme.fontSizes.title, marginBottom: 4 },
  recordings: { flexDirection: 'row', gap: 8, marginTop: 12 },
  recording: { width: 20, height: 20 },
  rating: { marginTop: 12, marginBottom: Device.isWeb ? 25 : 0 },
  ruleBefore: { marginTop: 25 },
  ruleAfter: { marginBottom: 20 },
});

/** What only some kinds of items have. */
interface ShownFields extends Pick<ItemModel, 'modelType'>, RecordedItem {
  data?: { channelLogoUrl?: string; channelLogo?: string; csfdRating?: number };
}

/**
 * Draws nothing for an item without a recording. Otherwise the icon for the recording's type comes
 * first, followed by one for each of `iptv` and `go` that has an id.
 */
function RecordingIcons({ item }: { item: ShownFields }) {
  const { data, ids } = getRecordingForItem(item);
  if (!data) return null;
  // A missing id leaves a value such as undefined in the list, and the filter keeps only strings.
  // With just `go` set, the result is the type's icon and "device_smartphone". The names are also
  // the React keys, so they must differ.
  const names = [
    getRecordIconByType(data),
    ids?.iptv && 'device_stb',
    ids?.go && 'device_smartphone',
  ].filter((name) => typeof name === 'string');
  return (
    <View style={styles.recordings}>
      {names.map((name) => (
        <Icon key={name} name={name} style={styles.recording} />
      ))}
    </View>
  );
}

/** The head of an item's details: what it is called, what it is, and what it is about. */
export function AssetDetail({
  item,
  style,
  subtitleStyle = fontStyles.subtitle,
  isPlayerInfo = false,
  isDetailsPopupAndWeb = false,
  children,
}: AssetDetailProps) {
  // Widens the type so that fields found on only some items can be read as optional, without a
  // cast.
  const shown: ShownFields = item;
  const { channelLogoUrl, channelLogo, csfdRating } = shown.data ?? {};
  // With `||` an empty URL also falls through to the second field; if both are empty, the logo and
  // the short rule below it are left out.
  const logo = channelLogoUrl || channelLogo;
  const episodeNumbers = getEpisodeNumbers(item);
  const description = getAssetDescription(item, item.locale);
  // Decides on the text and the rules around it together, so no line is left standing without a
  // description. The rule before it is drawn only in the player's panel, above the children.
  const hasDescription = !EMPTY_STRING_REGEXP.test(description);
  // A rating of 0 counts as none, and items that `isTvLikeType` accepts get no stars even with a
  // rating. The key of the description joins the item's id and the text, so a change of either
  // mounts a new, unexpanded text.
  return (
    <View style={style}>
      {logo ? (
        <>
          <Image
            source={logo}
            contentFit="contain"
            contentPosition="left"
            style={isDetailsPopupAndWeb ? styles.largeLogo : styles.logo}
            testID="channel_logo"
          />
          <View style={styles.shortRule} />
        </>
      ) : null}
      <Text accessibilityRole="header" style={[fontStyles.title, styles.title]}>
        {getAssetTitle(item, TITLE_FORMATS.TITLE_NUMBERING_EPISODE)}
      </Text>
      {episodeNumbers ? <Text style={subtitleStyle}>{episodeNumbers}</Text> : null}
      <Text style={subtitleStyle}>{getAssetSubtitle(item, true)}</Text>
      <RecordingIcons item={item} />
      {csfdRating && !isTvLikeType(item) ? (
        <Rating value={ratingToStars(csfdRating)} style={styles.rating} />
      ) : null}
      {isPlayerInfo && hasDescription ? <Hr style={styles.ruleBefore} /> : null}
      {children}
      {hasDescription ? (
        <>
          <ExpandableText
            // Another description begins cut again.
            key={`${item.getId()} ${description}`}
            text={description}
            maxCharacters={DESCRIPTION_LENGTH}
            expandTitle={t('COMMON.MORE')}
            condenseTextTitle={t('COMMON.LESS')}
          />
          <Hr style={styles.ruleAfter} />
        </>
      ) : null}
    </View>
  );
}

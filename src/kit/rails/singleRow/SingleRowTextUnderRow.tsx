/*
 * Shows the texts of the focused tile in a block that fades and grows in. The item goes through
 * the blocker check, which can replace its title and empty its description, and through helpers
 * that word its time, episode number or duration. `Line` draws what comes out, and nothing for an
 * empty text. The block stays mounted without an item, with opacity and vertical scale brought to
 * 0.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, type TextStyle } from 'react-native';
import { fade } from '@/platform/motion';
import { useAssetBlockers } from '../../access/pin/useAssetBlockers';
import { isEpisode } from '../../guards/assetKinds';
import { Text } from '../../primitives/Text';
import { overridable } from '../../runtime/overridable';
import type { KitTheme } from '../../theme/kitTheme';
import { readTheme } from '../../theme/readTheme';
import { withAlpha } from '../../utilities/colors';
import { getDurationString } from '../../utilities/timeTexts';
import { FADE_IN } from '../fadeIn';
import { getSubtitle, getTimeTextForAsset, hasTimeText } from './itemTexts';
import type { RailItem } from './railItem';
import { SingleRowTextUnderRowStyles, type TextUnderRowSheet } from './textUnderRowStyles';

export interface SingleRowTextUnderRowProps {
  focusedItem?: RailItem;
  theme: KitTheme | undefined;
  textColor?: string;
  is12HourClock?: boolean;
  testId?: string;
  styles?: (theme: KitTheme | undefined) => TextUnderRowSheet;
  episodeNumberOnTitle?: boolean;
  durationAsSubtitle?: boolean;
}

interface LineProps {
  text: string | null | undefined;
  style: TextStyle | undefined;
  color?: string;
  numberOfLines?: number;
  testID?: string;
}

const SECONDARY = 0.6;

const Line = ({ text, style, color, numberOfLines = 1, testID }: LineProps) =>
  text ? (
    <Text style={[style, color ? { color } : null]} numberOfLines={numberOfLines} testID={testID}>
      {text}
    </Text>
  ) : null;

/** 1 while there is something to tell. */
function useFade(item: RailItem | undefined): Animated.Value {
  // The lazy initialiser makes the value once for the life of the component, so a new render does
  // not set a fade back to 0.
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A change from one item to another aims at 1 again, so a block already in view stays there
    // while its words change. The cleanup stops a fade under way before the next one takes over
    // the same value.
    const animation = fade(shown, item ? 1 : 0, FADE_IN);
    animation.start();
    return () => animation.stop();
  }, [shown, item]);
  return shown;
}

function TextUnderRow({
  focusedItem: item,
  theme,
  textColor = '',
  is12HourClock = false,
  testId = '',
  styles = SingleRowTextUnderRowStyles,
  episodeNumberOnTitle = false,
  durationAsSubtitle = false,
}: SingleRowTextUnderRowProps) {
  const { t } = useTranslation();
  const shown = useFade(item);
  const { hasAdultBlocker } = useAssetBlockers({ asset: item });
  const sheet = styles(theme);
  // Empty where there is no `textColor`; `Line` then sets no colour and that of the sheet holds.
  const secondaryColor = textColor && withAlpha(textColor, SECONDARY);

  const title = hasAdultBlocker ? t('asset.blocked.title') : item?.title;
  // Episode 3 with the title 'Home' reads '3. Home'. Without a title there is no number either,
  // and the line is left out.
  const hasNumber = episodeNumberOnTitle && isEpisode(item) && title;
  // A duration of 0 counts as none, and the usual subtitle takes its place.
  const hasDuration = durationAsSubtitle && isEpisode(item) && item?.duration;
  const subtitle = hasDuration
    ? getDurationString(item.duration, t)
    : item && getSubtitle(item, item.subtitle, t);
  // A transform leaves the layout alone, so the block takes up its unscaled height during the fade
  // and what stands below does not move with the animation.
  return (
    <Animated.View style={[sheet.container, { opacity: shown, transform: [{ scaleY: shown }] }]}>
      <Line
        text={item && hasTimeText(item) ? getTimeTextForAsset(item, is12HourClock) : ''}
        style={sheet.titleLive}
        color={secondaryColor}
      />
      <Line
        text={hasNumber ? `${item?.episodeNumber}. ${title}` : title}
        style={sheet.title}
        color={textColor || readTheme(theme).color.textPrimary}
        testID={`${testId}_title`}
      />
      <Line
        text={subtitle}
        style={sheet.subtitle}
        color={secondaryColor}
        testID={`${testId}_subtitle`}
      />
      <Line
        text={hasAdultBlocker ? '' : item?.description}
        style={sheet.description}
        color={textColor}
        numberOfLines={3}
        testID={`${testId}_description`}
      />
    </Animated.View>
  );
}

/** Tells about the tile that has the focus, under its rail. */
export const SingleRowTextUnderRow = overridable(TextUnderRow, 'SingleRowTextUnderRow');

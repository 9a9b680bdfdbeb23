import type { TextStyle } from 'react-native';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import type { KitTheme } from '../../../theme/kitTheme';
import { useTheme } from '../../../theme/ThemeContext';
import { CustomItemTitle, type CustomItemTitleSheet } from './CustomItemTitle';
import { FadingView } from './FadingView';
import { getPackshotTitleStyles, type PackshotTitleSheet } from './packshotTitleStyles';

export interface PackshotTitleProps {
  isGenre?: boolean;
  /** For texts of applications that look different in a grid. */
  isGrid?: boolean;
  /** Channels have no second line. */
  isChannel?: boolean;
  /** "over" the picture or below it. */
  textPlacement?: string;
  styles?: (
    theme: KitTheme | undefined,
    textWidth?: number,
  ) => PackshotTitleSheet & CustomItemTitleSheet;
  subtitle?: string;
  textWidth?: number;
  time?: string;
  title?: string;
  testID?: string;
  /** Stem of the test ids of both lines. */
  infoTestId?: string;
  /** The second line is a duration. */
  isEpisode?: boolean;
  bottomDescription?: string;
  isCustom?: boolean;
  isHighlighted?: boolean;
  orientation?: string;
  /** Size of the picture. */
  imageStyles?: { width: number; height: number };
}

interface LineProps {
  text: string;
  style?: TextStyle;
  testID?: string;
}

const Line = ({ text, ...rest }: LineProps) =>
  text ? (
    <Text {...rest} numberOfLines={1} allowFontScaling={false}>
      {text}
    </Text>
  ) : null;

/** The texts of a tile. */
export function PackshotTitle(props: PackshotTitleProps) {
  const { styles, isGenre, textPlacement, title = '', subtitle = '', time = '' } = props;
  const { testID = '', infoTestId, bottomDescription } = props;
  const { theme } = useTheme();
  const isOver = isGenre || textPlacement === 'over';
  if (props.isCustom) return <CustomItemTitle {...props} displayOver={isOver} />;

  const sheet = (styles ?? getPackshotTitleStyles)(theme, props.textWidth);
  return (
    <FadingView style={isOver ? sheet.titleContainer : sheet.textWrapper} testID={testID}>
      <Line text={time} style={sheet.itemTextSecondarySubs} />
      {title ? (
        <View style={sheet.textContainer}>
          <Line
            text={title}
            style={isOver ? sheet.genreText : sheet.itemText}
            testID={`${infoTestId}_title`}
          />
        </View>
      ) : null}
      <Line
        text={props.isChannel ? '' : subtitle}
        style={sheet.itemTextSubs}
        testID={`${infoTestId}_${props.isEpisode ? 'duration' : 'metadata'}`}
      />
      {bottomDescription ? (
        <Text style={sheet.bottomDescription} numberOfLines={2}>
          {bottomDescription}
        </Text>
      ) : null}
    </FadingView>
  );
}

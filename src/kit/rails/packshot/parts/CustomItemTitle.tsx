import { LinearGradient } from '@/platform/gradient';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { isPlatformWeb } from '../../../runtime/flags';
import type { KitTheme } from '../../../theme/kitTheme';
import { readTheme } from '../../../theme/readTheme';
import { useTheme } from '../../../theme/ThemeContext';
import { type CustomItemTitleSheet, getCustomItemTitleStyles } from './customItemTitleStyles';
import { FadingView } from './FadingView';
import { getNumberOfLines } from './numberOfLines';

export type { CustomItemTitleSheet } from './customItemTitleStyles';

export interface CustomItemTitleProps {
  styles?: (theme: KitTheme | undefined, textWidth?: number) => CustomItemTitleSheet;
  subtitle?: string;
  textWidth?: number;
  title?: string;
  testID?: string;
  infoTestId?: string;
  isHighlighted?: boolean;
  /** The texts lie over the picture. */
  displayOver?: boolean;
  orientation?: string;
  /** Size of the picture. */
  imageStyles?: { width: number; height: number };
}

const NO_SIZE = { width: 0, height: 0 };
const RIM = 3;

/** The texts of a tile that editors placed into a row. */
export function CustomItemTitle({
  styles = getCustomItemTitleStyles,
  subtitle = '',
  textWidth,
  title = '',
  testID = '',
  infoTestId,
  isHighlighted = false,
  displayOver = false,
  orientation,
  imageStyles = NO_SIZE,
}: CustomItemTitleProps) {
  const { theme } = useTheme();
  const sheet = styles(theme, textWidth);
  const numberOfLines = getNumberOfLines(orientation, displayOver, isHighlighted, subtitle.length);
  const texts = (
    <FadingView style={displayOver ? sheet.textContainer : sheet.textWrapper} testID={testID}>
      {title ? (
        <View style={sheet.titleContainer}>
          <Text
            style={displayOver ? sheet.titleOver : sheet.titleBelow}
            numberOfLines={numberOfLines}
            allowFontScaling={false}
            testID={`${infoTestId}_title`}
          >
            {title}
          </Text>
        </View>
      ) : null}
      {subtitle ? (
        <Text
          style={displayOver ? sheet.customItemSubtitle : sheet.itemTextSubs}
          numberOfLines={numberOfLines}
          allowFontScaling={false}
          testID={`${infoTestId}_metadata`}
        >
          {subtitle}
        </Text>
      ) : null}
    </FadingView>
  );
  if (!displayOver || isPlatformWeb) return texts;
  return (
    <LinearGradient
      colors={readTheme(theme).color.gradient2.colors as [string, string]}
      style={[
        sheet.gradientWrapper,
        { margin: RIM, width: imageStyles.width - RIM, height: imageStyles.height + 1 },
      ]}
    >
      {texts}
    </LinearGradient>
  );
}

import type { ReactNode } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Asset } from '@/kit/guards/asset';
import { Image } from '@/kit/primitives/Image';
import { Text } from '@/kit/primitives/Text';
import { View } from '@/kit/primitives/View';
import { AssetLabel } from '@/kit/rails/AssetLabel';
import { isFactorTv, isPlatformAndroid, isPlatformIos } from '@/kit/runtime/flags';
import { createThemedStyles, type StyleFunction } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { withAlpha } from '@/kit/utilities/colors';
import { SEPARATORS } from './separators';

type AgeClassification = NonNullable<Asset['ageClassification']>;
type Indicator = NonNullable<AgeClassification['indicators']>[number];

export interface ClassificationsSheet {
  image: ImageStyle;
  imageView: ViewStyle;
  labelView: ViewStyle;
  row: ViewStyle;
  separator: TextStyle;
}

interface ClassificationsProps {
  classifications?: AgeClassification | null;
  /** The character itself. */
  separator?: string;
  styles?: StyleFunction<ClassificationsSheet>;
  /** Stands before the classifications. */
  children?: ReactNode;
}

/** Pictures come in several sizes; this one is drawn. */
const PICTURE_WIDTH = 32;

const isAppleTv = isPlatformIos && isFactorTv;
const square = (size: number) => ({ width: size, height: size });

function getImageView(): ViewStyle {
  if (isAppleTv) return square(40);
  return isPlatformIos || isPlatformAndroid ? { width: 22, height: 18 } : { width: 24, height: 20 };
}

export const getClassificationsStyles = createThemedStyles<ClassificationsSheet>(
  ({ color }, theme) => ({
    image: square(isAppleTv ? 33 : 18),
    imageView: { ...getImageView(), alignItems: 'center', justifyContent: 'center' },
    labelView: { marginHorizontal: isAppleTv ? 2 : 1 },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    separator: { ...getFont(theme, 'h4'), color: withAlpha(color.textPrimary, 0.6) },
  }),
);

/** What an asset is not meant for: a picture or a label for each reason, or the lowest age. */
export function Classifications({
  classifications,
  separator = SEPARATORS.DOT,
  styles = getClassificationsStyles,
  children,
}: ClassificationsProps) {
  const { theme } = useTheme();
  const sheet = styles(theme);
  const { indicators = [], rating } = classifications ?? {};
  const age = indicators.length === 0 && rating ? String(rating) : '';

  const renderIndicator = ({ label, images = [] }: Indicator, index: number) => {
    const picture = images.find(({ size }) => size?.width === PICTURE_WIDTH);
    return picture ? (
      <View key={index} style={sheet.imageView} accessibilityLabel={label}>
        <Image source={picture.url} resizeMode="contain" style={sheet.image} />
      </View>
    ) : (
      <View key={index} style={sheet.labelView}>
        <AssetLabel text={label} />
      </View>
    );
  };
  return (
    <View style={sheet.row}>
      {children}
      {children && (indicators.length > 0 || age) ? (
        <Text style={sheet.separator}>{` ${separator} `}</Text>
      ) : null}
      {indicators.map(renderIndicator)}
      {age ? (
        <View style={sheet.labelView}>
          <AssetLabel text={age} />
        </View>
      ) : null}
    </View>
  );
}

import type { ImageStyle, ViewStyle } from 'react-native';
import { ZindarsIcon } from '../../../primitives/Icon';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { readTheme } from '../../../theme/readTheme';
import type { BodyProps } from './bodyProps';
import { defaultRenderImage } from './defaultRenderers';
import type { PartContext } from './partTypes';
import { SeeAllArrows } from './SeeAllArrows';

interface PictureAreaProps {
  body: BodyProps;
  context: PartContext;
}

/** The frame of a chosen tile takes its room from the picture. */
const WITHIN_FRAME: ViewStyle & ImageStyle = { maxWidth: '100%' };

const SeeAllLabel = ({ body: { styles, title } }: Pick<PictureAreaProps, 'body'>) => (
  <View style={styles.labelContainer}>
    <Text style={styles.label} numberOfLines={1} allowFontScaling={false}>
      {title}
    </Text>
    <View style={styles.arrows}>
      <SeeAllArrows />
    </View>
  </View>
);

const drawNothing = () => null;

function Picture({ body, context }: PictureAreaProps) {
  const { theme, styles, isObscured = false, isChannel, renderImage = defaultRenderImage } = body;
  const { color } = readTheme(theme);
  // The lock of a channel stands beside its logo.
  const children =
    isObscured && !isChannel ? (
      <View style={styles.obscuredImageContainer}>
        <ZindarsIcon
          font="materialIcons"
          name="lock"
          color={color.lighter2}
          style={styles.iconStyle}
        />
      </View>
    ) : (
      body.packshotGradient
    );
  // A play button or a channel's logo would lie on the icon that stands for a missing picture.
  const hasMark = isChannel ? body.channelLogo : body.actionIcon;
  return renderImage(
    {
      children,
      style: [body.imageStyles, WITHIN_FRAME],
      source: isObscured ? body.obscuredImage : body.image,
      draggable: false,
      noFallback: isObscured,
      resizeMode: body.resizeMode ?? 'cover',
      fallbackImage: body.fallbackImage ?? (hasMark ? drawNothing : undefined),
      hasGradientAlready: Boolean(context.colors?.length || body.packshotGradientColors),
      theme,
    },
    context,
  );
}

/** The picture of a tile, or what stands in its place. */
export function PictureArea({ body, context }: PictureAreaProps) {
  const { darker1 } = readTheme(body.theme).color;
  return (
    <View style={[body.imageStyles, WITHIN_FRAME, { backgroundColor: darker1 }]}>
      {body.isSeeAll ? <SeeAllLabel body={body} /> : null}
      {body.isSeeAll || body.isGenre ? null : <Picture body={body} context={context} />}
    </View>
  );
}

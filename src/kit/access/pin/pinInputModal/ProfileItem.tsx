/*
 * Shows a profile as one centred line, with its picture before its name. The styles are made from
 * the current theme, which gives the picture its corners and the name its font and colour.
 */
import type { Profile } from '../../../guards/profile';
import { Image } from '../../../primitives/Image';
import { Text } from '../../../primitives/Text';
import { View } from '../../../primitives/View';
import { getBorderRadius } from '../../../theme/boxStyles';
import { createThemedStyles } from '../../../theme/createThemedStyles';
import { getFont } from '../../../theme/getFont';
import { useTheme } from '../../../theme/ThemeContext';

/**
 * Width and height of the picture. The phone layout in pinInputStyles places this line with such a
 * height in mind.
 */
const SIZE = 48;

const getProfileItemStyles = createThemedStyles(({ color }, theme) => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 12 },
  image: {
    width: SIZE,
    height: SIZE,
    borderRadius: getBorderRadius(theme.elements, 'generalTile-cornerRadius').borderRadius,
  },
  name: { ...getFont(theme, 'h4'), color: color.textPrimary },
}));

export function ProfileItem({ profile }: { profile: Pick<Profile, 'image' | 'name'> }) {
  const sheet = getProfileItemStyles(useTheme().theme);
  // A null image is passed on as undefined, and the style still asks for the full square.
  return (
    <View style={sheet.line}>
      <Image source={profile.image ?? undefined} style={sheet.image} />
      <Text style={sheet.name}>{profile.name}</Text>
    </View>
  );
}

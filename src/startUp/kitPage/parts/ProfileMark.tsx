import { StyleSheet } from 'react-native';
import type { Profile } from '@/kit/guards/profile';
import { Icon, Text, View } from '@/kit/primitives';
import { getFont, readTheme, useTheme } from '@/kit/theme';

const SIZE = 40;
const COLOURS: Record<string, string> = { alex: '#2D6A9F', kim: '#B4610F', robin: '#3E7D3A' };

const styles = StyleSheet.create({
  mark: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** The first letter of a profile's name; a figure while nobody has signed in. */
export function ProfileMark({ profile }: { profile: Profile | null }) {
  const { theme } = useTheme();
  const { color } = readTheme(theme);
  const backgroundColor = (profile && COLOURS[profile.id]) ?? color.darker4;
  return (
    <View style={[styles.mark, { backgroundColor }]}>
      {profile ? (
        <Text style={[getFont(theme, 'h4'), { color: color.lighter1 }]}>
          {profile.name?.charAt(0)}
        </Text>
      ) : (
        <Icon font="materialIcons" name="person" size={24} color={color.lighter1} />
      )}
    </View>
  );
}

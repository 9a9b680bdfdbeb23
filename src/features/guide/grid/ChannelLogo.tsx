/*
 * Shows a channel's logo in a box of the given size, and falls back to text when there is no
 * address or loading has failed. A failure reaches the hook through onError, and the next render
 * then takes the text branch.
 */
import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { usePictureFailure } from '@/kit/utilities/usePictureFailure';
import type { ChannelRecord } from '@/models/records/catalogue';
import { Picture } from '@/ui';
import { useTimeForPicture } from './timeline/scrollPace';

interface ChannelLogoProps {
  channel: ChannelRecord;
  size: { width: number; height: number };
}

const styles = StyleSheet.create({
  name: {
    fontFamily: Theme.regularFont,
    fontSize: 14,
    color: Theme.primaryTextColor,
    textAlign: 'center',
    paddingHorizontal: 4,
  },
});

/** The channel's name where it has no picture. */
export function ChannelLogo({ channel: { name, logoUrl }, size }: ChannelLogoProps) {
  const { hasFailed, onError } = usePictureFailure(logoUrl);
  const isTime = useTimeForPicture(logoUrl);
  if (!logoUrl || hasFailed) {
    return (
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    );
  }
  // Stands after the fallback on purpose: a name has nothing to load and appears at once, while a
  // logo leaves its place empty until its time comes.
  if (!isTime) return null;
  return <Picture source={logoUrl} box={size} label={name} onError={onError} />;
}

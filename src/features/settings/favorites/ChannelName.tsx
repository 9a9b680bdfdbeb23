import { Text } from 'react-native';
import type { ChannelBrief } from '@/models/rules/favoriteDevices';
import { Picture } from '@/ui';
import { channelRowStyles as styles } from './styles';

const LOGO = { width: 48, height: 28 };

/** Logo and name, as every row of channels begins. */
export const ChannelName = ({ name, logoUrl }: ChannelBrief) => (
  <>
    <Picture source={logoUrl} box={LOGO} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </>
);

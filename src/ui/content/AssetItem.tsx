/*
 * Lays out one asset as a row: a picture box of fixed size, then a title line above an indicator
 * that stands at zero. The content is built once and put into one of two wrappers, depending on
 * whether there is something to do on a press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Image } from '@/kit/primitives';
import { hoverStyles } from '../pressArea/hoverStyles';
import { PressArea } from '../pressArea/PressArea';
import { LineIndicator } from '../widgets/LineIndicator';

interface AssetItemProps {
  iconUrl?: string;
  title?: string;
  onPress?: () => void;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pictureBox: {
    width: 100,
    height: 70,
    marginRight: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 50, height: 27, marginStart: 18, marginBottom: 12 },
  texts: { flex: 1 },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
    marginBottom: 10,
  },
});

/**
 * An empty address is turned into undefined before it becomes the image source, and the box keeps
 * its 100 by 70 either way, so titles line up.
 */
export function AssetItem({ iconUrl = '', title = '', onPress }: AssetItemProps) {
  const content = (
    <>
      <View style={styles.pictureBox}>
        <Image
          source={iconUrl || undefined}
          noFallback
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <LineIndicator progress={0} />
      </View>
    </>
  );
  // Without a handler the row is a plain view, with neither a press reaction nor a hover look.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <PressArea onPress={onPress} style={styles.row} hoverStyle={hoverStyles.row}>
      {content}
    </PressArea>
  );
}

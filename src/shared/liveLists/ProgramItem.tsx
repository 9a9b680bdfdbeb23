import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { Image } from '@/kit/primitives';
import { hoverStyles, Icon, LineIndicator, PressArea } from '@/ui';

interface ProgramItemProps {
  iconUrl?: string;
  onIconPress?: () => void;
  onDescriptionPress?: () => void;
  title?: string;
  subTitle?: string;
  /** In percent; 0 draws no line. */
  progress?: number;
  /** Follows the title of locked content. */
  iconName?: string;
  isContentLocked?: boolean;
  /** The title is not the programme's own. */
  isContentHidden?: boolean;
  testID?: string;
  /** The channel, for screen readers. */
  iconLabel?: string;
}

export const PROGRAM_HEIGHT = 70;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: PROGRAM_HEIGHT },
  logoPart: { width: 100, height: PROGRAM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 50, height: 40 },
  textPart: { flex: 1, height: PROGRAM_HEIGHT, justifyContent: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flexShrink: 1,
    maxWidth: '87.5%',
    fontFamily: Theme.regularFont,
    fontSize: 24,
    color: Theme.primaryTextColor,
  },
  secondary: { color: Theme.secondaryTextColor },
  icon: { width: 22, height: 22, marginLeft: Theme.BU / 2 },
  subTitle: {
    maxWidth: '80%',
    fontFamily: Theme.regularFont,
    fontSize: 15,
    color: Theme.secondaryTextColor,
  },
  progress: { marginTop: Theme.BU / 4 },
});

const ignore = () => {};

/** One programme with the logo of its channel. */
export const ProgramItem = ({
  iconUrl = '',
  onIconPress = ignore,
  onDescriptionPress = ignore,
  title = '',
  subTitle = '',
  progress = 0,
  iconName = '',
  isContentLocked = false,
  isContentHidden = false,
  testID,
  iconLabel,
}: ProgramItemProps) => (
  <View style={styles.row} testID={testID}>
    <PressArea
      style={styles.logoPart}
      hoverStyle={hoverStyles.row}
      accessibilityLabel={iconLabel}
      onPress={onIconPress}
    >
      <Image source={iconUrl || undefined} noFallback resizeMode="contain" style={styles.logo} />
    </PressArea>
    <PressArea style={styles.textPart} hoverStyle={hoverStyles.row} onPress={onDescriptionPress}>
      <View style={styles.titleRow}>
        <Text numberOfLines={1} style={[styles.title, isContentHidden && styles.secondary]}>
          {title}
        </Text>
        {isContentLocked ? <Icon name={iconName} style={styles.icon} /> : null}
      </View>
      <Text numberOfLines={1} style={styles.subTitle}>
        {subTitle}
      </Text>
      {progress > 0 ? <LineIndicator progress={progress} style={styles.progress} /> : null}
    </PressArea>
  </View>
);

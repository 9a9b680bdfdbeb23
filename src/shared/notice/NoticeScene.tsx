import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { Notice, type NoticeProps, useIsLow } from '@/ui';

const styles = StyleSheet.create({
  text: {
    fontFamily: Theme.regularFont,
    fontSize: 18,
    lineHeight: 25,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
});

/** A notice of a partner or about the account. `hasButtonRow` counts on tablets and in browsers. */
export function NoticeScene({ hasButtonRow = false, ...rest }: NoticeProps) {
  const isLow = useIsLow();
  return (
    <Notice
      {...rest}
      isIconBeside
      iconSize={30}
      hasButtonRow={isLow || (hasButtonRow && Device.isTabletOrWeb)}
      textStyle={styles.text}
    />
  );
}

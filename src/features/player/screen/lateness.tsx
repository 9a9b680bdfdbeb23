import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Theme } from '@/base/theme';
import { translateOr } from '@/base/translations';
import { SILENCE_LIMIT } from '@/player/core/reconnection';

const styles = StyleSheet.create({
  // Below the spinner, which stays in the middle.
  words: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    marginTop: 48,
    paddingHorizontal: 30,
    textAlign: 'center',
    fontFamily: Theme.regularFont,
    fontSize: 17,
    color: Theme.primaryTextColor,
  },
});

export const getWaitingText = () =>
  translateOr('PLAYER.WAITING_MSG', 'The video is taking longer than usual to load. Still trying…');

/** Whether something has been under way for so long that the viewer should be told. */
export function useLateness(isUnderWay: boolean): boolean {
  const [isLate, setLate] = useState(false);
  if (isLate && !isUnderWay) setLate(false);
  useEffect(() => {
    if (!isUnderWay) return;
    const timer = setTimeout(() => setLate(true), SILENCE_LIMIT);
    return () => clearTimeout(timer);
  }, [isUnderWay]);
  return isLate;
}

/** Beside a spinner that has nothing else to tell. */
export function LateWords() {
  const isLate = useLateness(true);
  if (!isLate) return null;
  return (
    <Text accessibilityRole="alert" style={styles.words}>
      {getWaitingText()}
    </Text>
  );
}

import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const set = (isWanted: boolean) => {
  isReduced = isWanted;
};

void AccessibilityInfo.isReduceMotionEnabled().then(set);
AccessibilityInfo.addEventListener('reduceMotionChanged', set);

/** The viewer has asked the system for less motion. */
export const isMotionReduced = () => isReduced;

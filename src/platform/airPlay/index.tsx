import { VideoAirPlayButton } from 'expo-video';
import { StyleSheet } from 'react-native';

/** The system opens its list of receivers from a button of its own only; this one can't be seen. */
export const AirPlayTouch = () => (
  <VideoAirPlayButton
    testID="airplay_touch"
    tint="transparent"
    activeTint="transparent"
    style={StyleSheet.absoluteFill}
  />
);

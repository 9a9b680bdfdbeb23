import type { VideoPlayer } from 'expo-video';

/** The mounted native view. It shows the picture of the player that it is given. */
export interface ExpoSurface {
  show: (player: VideoPlayer | null) => void;
}

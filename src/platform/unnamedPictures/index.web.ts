import { Image } from 'expo-image';

/** Browsers read out the file name of a picture that has no name; an empty one marks decoration. */
export function silenceUnnamedPictures(): void {
  Object.assign(Image, { defaultProps: { accessibilityLabel: '' } });
}

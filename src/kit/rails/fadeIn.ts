import { Easing } from 'react-native';

/** How texts of tiles come and go. */
export const FADE_IN = { duration: 150, delay: 100, easing: Easing.inOut(Easing.ease) };

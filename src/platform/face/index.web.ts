import type { StandIns } from './standIns';
import type { Television } from './television';
import type { Face } from './types';

// A build for viewers sets EXPO_PUBLIC_FACES to "off". The bundler then drops the stand-ins with
// this branch, which it can do for `require` only.
const played =
  process.env.EXPO_PUBLIC_FACES === 'off'
    ? null
    : (require('./playDevice') as typeof import('./playDevice')).playDevice();

/** Null in the web layout. */
export const face: Face | null = played?.face ?? null;
export const standIns: StandIns | null = played?.standIns ?? null;

/** Each face is a device of its own: it has its own records, login and device id. */
export const storagePrefix: string = face ? `${face.device}:` : '';

/** Null unless this browser plays a television. */
export const television: Television | null =
  process.env.EXPO_PUBLIC_FACES === 'off' || played
    ? null
    : (require('./television') as typeof import('./television')).playTelevision();

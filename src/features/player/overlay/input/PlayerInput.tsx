import { Device } from '@/base/device';
import type { PlayerInputProps } from '../types';
import { BrowserInput } from './BrowserInput';
import { TouchInput } from './TouchInput';

/** Fills the player, and turns what the viewer does on the picture into what the overlay can do. */
export const PlayerInput: (props: PlayerInputProps) => React.ReactNode = Device.isWeb
  ? BrowserInput
  : TouchInput;

import { Device } from '@/base/device';
import type { SizedPicture } from '@/models/records/cms';

const TABLET_RENDITION = 1;
const PHONE_RENDITION = 2;

/** The rendition for this device of a list with the largest first; nothing when it is empty. */
export function getBackgroundByDevice(background: readonly SizedPicture[] = []) {
  const wanted = Device.isTabletOrWeb ? TABLET_RENDITION : PHONE_RENDITION;
  return (background[wanted] ?? background.at(-1))?.url;
}

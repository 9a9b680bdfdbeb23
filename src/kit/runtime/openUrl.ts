import { links } from '@/platform/links';
import { isPlatformAndroid, isPlatformIos, isPlatformMacos, isPlatformWeb } from './flags';

const CAN_OPEN_LINKS = isPlatformIos || isPlatformAndroid || isPlatformMacos || isPlatformWeb;

async function openURL(url: string): Promise<void> {
  if (!CAN_OPEN_LINKS) {
    return;
  }
  const isOpened = await links.open(url);
  if (!isOpened) {
    // Without the link itself: links of the back ends may carry codes.
    console.error('An error occurred', new Error('The link was refused'));
  }
}

export function useOpenURL(): typeof openURL {
  return openURL;
}

import { Device } from '@/base/device';
import { links } from '@/platform/links';

/** Makes a text a link. Browsers get a true link, which the keyboard reaches; it learns nothing of the app's window. */
export const makeLinkProps = (href: string) =>
  Device.isWeb
    ? { href, hrefAttrs: { target: 'blank', rel: 'noopener noreferrer' } }
    : { accessibilityRole: 'link' as const, onPress: () => void links.open(href) };

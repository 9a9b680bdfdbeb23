import { DEMO_BACK_END } from '../demoBackEnd';
import { schemeOf } from './allowedSchemes';

/** Reserved names, behind which there never is a page. The demo's partners live there. */
const EXAMPLE = /^https?:\/\/([\w-]+\.)*example(\.(com|net|org))?([/?#:]|$)/i;

const isDead = (url: string) =>
  EXAMPLE.test(url) || !['http', 'https', 'mailto', 'tel'].includes(schemeOf(url));

/** What a tab shows for an address: for one that leads nowhere, a page of the demo that names it. */
export const toShownPage = (url: string): string =>
  process.env.EXPO_PUBLIC_FACES !== 'off' && isDead(url)
    ? `${DEMO_BACK_END}/opened?address=${encodeURIComponent(url)}`
    : url;

/** Links that the browser follows by itself. */
export function showDeadLinks() {
  document.addEventListener(
    'click',
    ({ target }) => {
      const link = target instanceof Element ? target.closest('a') : null;
      if (link?.target === '_blank') link.href = toShownPage(link.href);
    },
    true,
  );
}

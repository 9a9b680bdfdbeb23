import { schemeOf } from '../links/allowedSchemes';
import { MissingWebView } from './MissingWebView';
import type { AccessEnabler, EnablerCallbacks, PrimetimePlatform, WebViewComponent } from './types';

/** Adobe's script finds its callbacks, and leaves its library, in the page. */
type EnablerWindow = Window &
  Partial<EnablerCallbacks> & {
    AE?: AccessEnabler;
    Adobe?: { AccessEnabler?: new (softwareStatement: string) => AccessEnabler };
  };

const getPage = (): EnablerWindow => window;

function createEnabler(softwareStatement: string): boolean {
  const page = getPage();
  const Library = page.Adobe?.AccessEnabler;
  if (Library) page.AE ??= new Library(softwareStatement);
  return Boolean(Library);
}

function addScript(address: string): HTMLScriptElement {
  const script = document.createElement('script');
  script.async = true;
  script.src = address;
  document.body.append(script);
  return script;
}

export const primetime: PrimetimePlatform = {
  page: {
    getEnabler: () => getPage().AE,
    setCallbacks: (callbacks) => void Object.assign(getPage(), callbacks),
    load(address, softwareStatement) {
      // It runs with all rights of the page, so nobody on the way may put another in its place.
      if (schemeOf(address) !== 'https' || createEnabler(softwareStatement)) return;
      const { href } = new URL(address);
      const script = [...document.scripts].find(({ src }) => src === href) ?? addScript(href);
      // One that brought nothing would keep the next try from loading it.
      const remove = () => script.remove();
      script.addEventListener('error', remove);
      script.addEventListener('load', () => {
        if (!createEnabler(softwareStatement)) remove();
      });
    },
    openFrame: (width, height) =>
      window.open('', 'mvpdframe', `width=${width},height=${height},top=t,left=l`) !== null,
  },
};

export const IOSNativeWebView: WebViewComponent = MissingWebView;

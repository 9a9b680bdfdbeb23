import {
  type ConsentSettings,
  getCookiesToDelete,
  getDialogAddress,
  judgeConsentMessage,
  mayShowDialog,
} from './consentMessages';

// Web pages only: the frame with the operator's consent dialog, and the messages between the two.

const ACTIVE_CLASS = 'gdpr-dialog-active';
const HIDDEN_CLASS = 'hide';
const FRAME_STYLE =
  'width: 100%; height: 100%; position: fixed; top: 0; left: 0; z-index: 99999; display: none';
const EXPIRED = 'Path=/; Expires=Thu, 01 Jan 1970 00:00:01 GMT;';

type ConsentPage = Window & { dataLayer?: Record<string, unknown>[] };

let settings: ConsentSettings | undefined;
let frame: HTMLIFrameElement | undefined;
/** The opening is logged once until the frame is hidden again. */
let isOpeningLogged = false;

function getDataLayer(): Record<string, unknown>[] {
  const page: ConsentPage = window;
  page.dataLayer ??= [];
  return page.dataLayer;
}

function sendToFrame(message: Record<string, string>): void {
  if (!settings) return;
  const currentURL = window.location.href;
  frame?.contentWindow?.postMessage({ ...message, currentURL }, new URL(settings.dialogUrl).origin);
}

function showFrame({ productionHost }: ConsentSettings): void {
  if (!frame || !mayShowDialog(window.location, getDataLayer(), productionHost)) return;
  frame.classList.remove(HIDDEN_CLASS);
  frame.style.display = 'block';
  document.body.classList.add(ACTIVE_CLASS);
  if (!isOpeningLogged) {
    isOpeningLogged = true;
    sendToFrame({ action: 'log', event: 'dialogPopup', eventOpt: 'auto' });
  }
  sendToFrame({ action: 'initLog', event: 'setCurrentUrl' });
}

function hideFrame(): void {
  if (!frame) return;
  frame.classList.add(HIDDEN_CLASS);
  frame.style.display = 'none';
  document.body.classList.remove(ACTIVE_CLASS);
  isOpeningLogged = false;
  window.location.reload();
}

function pushToDataLayer(entry: Record<string, unknown>): void {
  const names = getCookiesToDelete(entry);
  if (!names) getDataLayer().push(entry);
  else for (const name of names) document.cookie = `${name}=; ${EXPIRED}`;
}

/** Begins to listen to the consent dialog; call it once, as the page loads. Gives its own end. */
export function listenToConsentDialog(consentSettings: ConsentSettings): () => void {
  settings = consentSettings;
  getDataLayer();
  const handleMessage = (event: MessageEvent) => {
    const message = judgeConsentMessage(event, consentSettings.dialogUrl);
    if (message?.evName === 'openIframe') showFrame(consentSettings);
    else if (message?.evName === 'closeIframe') hideFrame();
    else if (message?.evName === 'pushToDL') pushToDataLayer(message.dataLayer);
  };
  window.addEventListener('message', handleMessage);
  return () => window.removeEventListener('message', handleMessage);
}

/** Creates the frame, hidden until the dialog asks to be shown. */
export function loadCookieConsent(userId?: string | number): void {
  if (!settings) throw new Error('The consent dialog has no address yet');
  const style = document.createElement('style');
  style.textContent = `.${ACTIVE_CLASS} { overflow: hidden }`;
  document.head.append(style);
  frame = document.createElement('iframe');
  frame.src = getDialogAddress(settings.dialogUrl, userId);
  frame.className = 'gdpr-iframe';
  frame.style.cssText = FRAME_STYLE;
  document.body.append(frame);
}

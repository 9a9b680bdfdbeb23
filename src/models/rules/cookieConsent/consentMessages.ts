/** Deployment settings of the web edition. */
export interface ConsentSettings {
  /** Page of the operator's consent dialog. */
  dialogUrl: string;
  /** Host name of the web app that viewers use. */
  productionHost: string;
}

type DataLayerEntry = Record<string, unknown>;

type ConsentMessage =
  { evName: 'openIframe' | 'closeIframe' } | { evName: 'pushToDL'; dataLayer: DataLayerEntry };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const getDialogAddress = (dialogUrl: string, userId?: string | number): string =>
  userId ? `${dialogUrl}?userId=${encodeURIComponent(userId)}` : dialogUrl;

/** What a page message asks for; nothing when it is not the dialog's. */
export function judgeConsentMessage(
  message: { origin: string; data: unknown },
  dialogUrl: string,
): ConsentMessage | undefined {
  const { origin, data } = message;
  if (origin !== new URL(dialogUrl).origin || !isRecord(data)) return undefined;
  const { evName, dataLayer } = data;
  if (evName === 'openIframe' || evName === 'closeIframe') return { evName };
  if (evName === 'pushToDL' && isRecord(dataLayer)) return { evName, dataLayer };
  return undefined;
}

/** The names of the cookies that a data layer record wants deleted; nothing when it is no such one. */
export function getCookiesToDelete(entry: DataLayerEntry): string[] | undefined {
  if (!entry.toDelete) return undefined;
  const names = Array.isArray(entry.toDelete) ? entry.toDelete : [];
  return names.filter((name) => typeof name === 'string');
}

/** The dialog stays away from its own page, and from test installations where a choice was made. */
export function mayShowDialog(
  page: Pick<URL, 'hostname' | 'search'>,
  dataLayer: readonly DataLayerEntry[],
  productionHost: string,
): boolean {
  const choice = dataLayer[0]?.fnCookie;
  if (page.hostname !== productionHost && choice && choice !== 'none') return false;
  return !new URLSearchParams(page.search).has('dialog');
}

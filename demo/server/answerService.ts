/*
 * Passes a request to the handler of its service and turns refusals into answers. Handlers can
 * therefore throw `Refused` from any depth; the text is then chosen in the language of the client.
 */
import { answerAds } from '../ads/index.ts';
import type { Backend } from '../backend.ts';
import { answerCms, cmsLanguage } from '../cms/index.ts';
import type { Language } from '../data/types.ts';
import { answerDeviceTypes } from '../deviceTypes/index.ts';
import { answerKit } from '../kit/index.ts';
import { answerMiddleware, refusalLanguage } from '../middleware/index.ts';
import { type Answer, notFound, Refused } from './answer.ts';
import { toLocale } from './languages.ts';
import { answerRefusal } from './refusal.ts';
import type { ApiRequest, Service } from './request.ts';

type ServiceHandler = (backend: Backend, request: ApiRequest) => Answer | Promise<Answer>;

const HANDLERS: Readonly<Record<Service, ServiceHandler>> = {
  middleware: answerMiddleware,
  cms: answerCms,
  ads: answerAds,
  logs: answerLogs,
  devices: answerDeviceTypes,
  kit: answerKit,
};

/** Clients do not look at the answer; what they sent stands in the list of requests. */
function answerLogs(_backend: Backend, { method, path }: ApiRequest): Answer {
  // Thrown inside the `try` of `answerService`, so it comes out as an ordinary refusal.
  if (method !== 'POST') throw notFound(`${method} ${path}`);
  return { status: 200, body: { success: true } };
}

export async function answerService(
  backend: Backend,
  service: Service,
  request: ApiRequest,
): Promise<Answer> {
  try {
    // The `await` matters: without it a handler's rejected promise would leave the `try` before
    // `catch` could see it.
    return await HANDLERS[service](backend, request);
  } catch (error) {
    // Any other error is a failure of the program, not an answer, and goes on to the caller.
    if (!(error instanceof Refused)) throw error;
    const locale = refusalLocale(backend, service, request);
    return answerRefusal(error, backend.documents(request.baseUrl, locale), locale);
  }
}

function refusalLocale(backend: Backend, service: Service, request: ApiRequest): Language {
  return service === 'cms'
    ? (cmsLanguage(request) ?? 'en')
    : toLocale(refusalLanguage(backend, request));
}

// After ExpoFetchModule.kt and NativeResponse.swift. Requests go to the demo back end for real.
import type { Device } from '../phone/device.ts';
import { SharedObject } from './objects.ts';

interface Answer {
  status: number;
  statusText: string;
  url: string;
  redirected: boolean;
  headers: [string, string][];
  body: Promise<ArrayBuffer>;
}

interface RequestInit {
  method?: string;
  headers?: [string, string][];
}

/** The app may only be given buffers of its own engine. */
export type MakeBytes = (bytes: ArrayBuffer) => Uint8Array;

export function createFetch(device: Device, makeBytes: MakeBytes) {
  class NativeResponse extends SharedObject {
    bodyUsed = false;
    answer: Answer | undefined;

    get _rawHeaders() {
      return this.answer?.headers ?? [];
    }

    get status() {
      return this.answer?.status ?? -1;
    }

    get statusText() {
      return this.answer?.statusText ?? '';
    }

    get url() {
      return this.answer?.url ?? '';
    }

    get redirected() {
      return this.answer?.redirected ?? false;
    }

    async text() {
      return new TextDecoder().decode(await this.answer?.body);
    }

    async arrayBuffer() {
      return (await this.startStreaming()).buffer;
    }

    async startStreaming() {
      return makeBytes((await this.answer?.body) ?? new ArrayBuffer());
    }

    cancelStreaming() {}
  }

  class NativeRequest extends SharedObject {
    private readonly life = new AbortController();
    private readonly response: NativeResponse;

    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }

    async start(url: string, { method, headers }: RequestInit, sent: Uint8Array | null) {
      if (device.connection === 'none') throw new Error('Unable to resolve host');
      const answer = await fetch(url, {
        method,
        headers,
        body: sent ? Buffer.from(sent) : undefined,
        signal: this.life.signal,
      });
      const { status, statusText, redirected } = answer;
      const body = answer.arrayBuffer();
      // Whoever reads the body hears of its failure.
      body.catch(() => {});
      const all = { status, statusText, redirected, url: answer.url, headers: [...answer.headers] };
      this.response.answer = { ...all, body };
    }

    cancel() {
      this.life.abort();
    }
  }

  return { NativeRequest, NativeResponse };
}

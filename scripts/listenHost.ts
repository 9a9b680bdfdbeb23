/**
 * Where the demo back end and the preview can be reached from: this machine only, unless LISTEN_HOST
 * names another address. "0.0.0.0" opens them to the whole network.
 */
export const findListenHost = (): string => process.env.LISTEN_HOST || '127.0.0.1';

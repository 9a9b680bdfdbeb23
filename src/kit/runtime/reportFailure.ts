import { log } from './log';

interface CrashReporter {
  recordError?: (error: Error) => void;
}

let crashReporter: CrashReporter | undefined;

/** Hands the application's crash reporter to the kit, which has none of its own. */
export function setCrashReporter(reporter: CrashReporter | undefined): void {
  crashReporter = reporter;
}

/** For failures that the viewer was told about. Never with a PIN, a token or an address in them. */
export function reportFailure(error: unknown): void {
  log(error);
  crashReporter?.recordError?.(error instanceof Error ? error : new Error(String(error)));
}

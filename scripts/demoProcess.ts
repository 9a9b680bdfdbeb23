import { spawn } from 'node:child_process';
import { join } from 'node:path';

export interface DemoProcess {
  /** Address without a closing "/". */
  url: string;
  pid: number | undefined;
  /** A request to the control interface, such as `control('POST', 'rules', { ... })`. */
  control(method: string, path: string, body?: unknown): Promise<unknown>;
  stop(): Promise<void>;
}

const START_TIMEOUT = 60_000;

/** A demo back end of one's own on a free port. */
export async function startDemo({
  size = 'tiny',
  pictures = 'drawn',
}: {
  size?: 'tiny' | 'default' | 'large';
  pictures?: 'drawn' | 'plain';
} = {}): Promise<DemoProcess> {
  const entry = join(process.cwd(), 'demo', 'index.ts');
  const child = spawn(process.execPath, [entry], {
    env: { ...process.env, PORT: '0', DEMO_SIZE: size, DEMO_PICTURES: pictures },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  // Also when the caller fails without stopping it.
  const kill = () => void child.kill();
  process.once('exit', kill);
  const ended = new Promise<void>((resolve) => child.once('exit', () => resolve()));

  const url = await new Promise<string>((resolve, reject) => {
    let output = '';
    const timer = setTimeout(() => fail('did not start in time'), START_TIMEOUT);
    const fail = (reason: string) => {
      clearTimeout(timer);
      child.kill();
      reject(new Error(`The demo back end ${reason}:\n${output}`));
    };
    const read = (text: Buffer) => {
      output += text;
      const address = /http:\/\/localhost:\d+/.exec(output);
      if (!address) return;
      clearTimeout(timer);
      resolve(address[0]);
    };
    child.stdout.on('data', read);
    child.stderr.on('data', read);
    child.once('exit', () => fail('ended at once'));
  });

  return {
    url,
    pid: child.pid,
    async control(method, path, body) {
      const response = await fetch(`${url}/control/${path}`, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      const answer: unknown = await response.json();
      if (!response.ok) throw new Error(`/control/${path}: ${JSON.stringify(answer)}`);
      return answer;
    },
    async stop() {
      process.off('exit', kill);
      child.kill();
      await ended;
    },
  };
}

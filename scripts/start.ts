// The demo back end and the development server, side by side.
import './endWithParent.ts';
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { printAddresses } from './addresses.ts';
import { findListenHost } from './listenHost.ts';

const APP_PORT = 8081;
const DEMO_PORT = 8787;
const ASK_AGAIN_AFTER = 300;

const canListen = (port: number, host?: string) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });

/** Some systems give away a port for all addresses although a program has it for one. */
async function findPort(first: number): Promise<number> {
  for (let port = first; ; port += 1) {
    if ((await canListen(port)) && (await canListen(port, findListenHost()))) return port;
  }
}

const appPort = await findPort(APP_PORT);
const demoPort = await findPort(DEMO_PORT);
const base = `http://localhost:${appPort}`;
const children: ChildProcess[] = [];

// The development server is not ours: this makes it and its helpers look after their parent, too.
const endWithParent = `--import ${new URL('endWithParent.ts', import.meta.url)}`;

function run(program: string, programArguments: string[], environment: Record<string, string>) {
  const child = spawn(program, programArguments, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, ...environment },
  });
  children.push(child);
  child.once('exit', (code) => stop(code ?? 0));
}

function stop(code: number) {
  for (const child of children) child.kill();
  process.exit(code);
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => stop(0));

const isUp = () =>
  fetch(`${base}/status`).then(
    ({ ok }) => ok,
    () => false,
  );

run('node', ['demo/index.ts'], { PORT: String(demoPort) });
run('expo', ['start', '--port', String(appPort), ...process.argv.slice(2)], {
  EXPO_NO_TELEMETRY: '1',
  EXPO_OFFLINE: '1',
  EXPO_PUBLIC_DEMO_PORT: String(demoPort),
  NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} ${endWithParent}`.trim(),
});

while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_AFTER));
printAddresses(base);

// The first bundle takes half a minute: better begun now than when a browser asks for it.
const page = await fetch(base).then((response) => response.text());
for (const [, script = ''] of page.matchAll(/<script src="([^"]+)"/g)) {
  await fetch(new URL(script.replaceAll('&amp;', '&'), base)).then((response) => response.text());
}

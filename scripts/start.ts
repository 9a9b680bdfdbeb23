// The demo back end and the development server, side by side.
import { type ChildProcess, spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { printAddresses } from './addresses.ts';

const APP_PORT = 8081;
const DEMO_PORT = 8787;
const ASK_AGAIN_AFTER = 300;

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

async function findPort(first: number): Promise<number> {
  for (let port = first; ; port += 1) if (await isFree(port)) return port;
}

const appPort = await findPort(APP_PORT);
const demoPort = await findPort(DEMO_PORT);
const base = `http://localhost:${appPort}`;
const children: ChildProcess[] = [];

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
process.once('SIGINT', () => stop(0));
process.once('SIGTERM', () => stop(0));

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
});

while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, ASK_AGAIN_AFTER));
printAddresses(base);

// The first bundle takes half a minute: better begun now than when a browser asks for it.
const page = await fetch(base).then((response) => response.text());
for (const [, script = ''] of page.matchAll(/<script src="([^"]+)"/g)) {
  await fetch(new URL(script.replaceAll('&amp;', '&'), base)).then((response) => response.text());
}

// Serves the web build and the demo back end until stopped.
import './endWithParent.ts';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { printAddresses } from './addresses.ts';
import { serveWeb } from './serveWeb.ts';

const WEB_PORT = 8080;
const folder = join(process.cwd(), 'dist');

if (!existsSync(join(folder, 'index.html'))) {
  console.error('There is no build yet: npm run build');
  process.exit(1);
}

await import('../demo/index.ts');
await serveWeb(folder, WEB_PORT);
printAddresses(`http://localhost:${WEB_PORT}`);

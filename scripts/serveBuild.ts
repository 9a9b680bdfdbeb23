import { join } from 'node:path';
import { serveWeb } from './serveWeb.ts';

const [port, folder = 'dist'] = process.argv.slice(2);
await serveWeb(join(process.cwd(), folder), Number(port));

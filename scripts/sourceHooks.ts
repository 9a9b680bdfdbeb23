// Lets Node.js run the app's own modules as the bundler sees them in the browser:
// node --import ./scripts/sourceHooks.ts FILE
import { existsSync, statSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { dirname, extname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

const ROOT = dirname(import.meta.dirname);
const ENDINGS = [
  '',
  '.web.ts',
  '.ts',
  '.web.tsx',
  '.tsx',
  '/index.web.ts',
  '/index.ts',
  '/index.tsx',
];
// The bundler turns required pictures into addresses.
const PICTURES = new Set(['.png', '.jpg', '.svg', '.webp', '.ttf']);

// Phones and tablets are played in a browser; here there is none.
process.env.EXPO_PUBLIC_FACES = 'off';
// The app's constants print a banner and then silence this operation.
console.log = () => {};
Object.assign(globalThis, {
  __DEV__: true,
  require: (address: string) => address,
  window: globalThis,
  document: { documentElement: {} },
  addEventListener: () => {},
  removeEventListener: () => {},
});

const findFile = (path: string) =>
  ENDINGS.map((ending) => path + ending).find(
    (file) => existsSync(file) && statSync(file).isFile(),
  );

function findSource(specifier: string, parent: string | undefined): string | undefined {
  // The file named on the command line.
  if (specifier.startsWith('file:') && !parent) return fileURLToPath(specifier);
  if (specifier.startsWith('@/')) return findFile(join(ROOT, 'src', specifier.slice(2)));
  if (specifier.startsWith('@assets/'))
    return findFile(join(ROOT, 'platformAssets', specifier.slice(8)));
  if (
    !specifier.startsWith('.') ||
    !parent?.startsWith('file:') ||
    parent.includes('/node_modules/')
  )
    return undefined;
  return findFile(join(dirname(fileURLToPath(parent)), specifier));
}

registerHooks({
  resolve(specifier, context, next) {
    const file = findSource(specifier, context.parentURL);
    if (file)
      return { url: pathToFileURL(file).href, format: 'module-typescript', shortCircuit: true };
    return next(specifier === 'react-native' ? 'react-native-web' : specifier, context);
  },
  load(url, context, next) {
    if (!PICTURES.has(extname(url))) return next(url, context);
    return {
      format: 'module',
      source: `export default ${JSON.stringify(url)}`,
      shortCircuit: true,
    };
  },
});

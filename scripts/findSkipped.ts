import { loadOptions, type PluginItem, transformSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';

const OPT_OUT = 'use no memo';

/** React's compiler with the options that the app's build gives it. */
function findCompiler() {
  const caller = { name: 'metro', platform: 'android', isDev: false, supportsReactCompiler: true };
  const options = loadOptions({ filename: 'index.ts', envName: 'production', caller });
  const { plugins } = options as { plugins: { key: string; options: object }[] };
  const compiler = plugins.find(({ key }) => key === 'react-forget');
  if (!compiler) throw new Error("The app's build has no React Compiler");
  return compiler.options;
}

let settings: object | undefined;

/** The functions of a file that the compiler leaves as they are without having been told to. */
export function findSkipped(file: string, code: string): string[] {
  settings ??= findCompiler();
  const events: LoggerEvent[] = [];
  const logger = { logEvent: (_: unknown, event: LoggerEvent) => events.push(event) };
  const meant = new Set<unknown>();
  const findOptOuts: PluginItem = {
    visitor: {
      Directive({ node, scope }) {
        if (node.value.value === OPT_OUT) meant.add(scope.block.loc);
      },
    },
  };
  transformSync(code, {
    filename: file,
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['react-compiler', { ...settings, logger, noEmit: true }], findOptOuts],
  });
  return events.flatMap((event) => {
    if (event.kind !== 'CompileError' && event.kind !== 'PipelineError') return [];
    if (meant.has(event.fnLoc)) return [];
    const isFault = event.kind === 'CompileError';
    const place = isFault ? event.detail.primaryLocation() : null;
    const { line } = (typeof place === 'symbol' ? null : place)?.start ?? event.fnLoc?.start ?? {};
    return [`${file}:${line}: ${isFault ? event.detail.reason : event.data}`];
  });
}

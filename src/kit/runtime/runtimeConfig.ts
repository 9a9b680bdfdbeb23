import { mergeTrees, type Tree } from './mergeTrees';
import { RuntimeConfig } from './runtimeGlobals';

/** The configuration that the application was started with, or what stands there under a key. */
export function getRuntimeConfig(): Tree | undefined;
export function getRuntimeConfig(key: string): unknown;
export function getRuntimeConfig(key?: string): unknown {
  const config = RuntimeConfig.get();
  if (key === undefined) return config;
  if (!config || !Object.hasOwn(config, key)) {
    throw new Error(
      `Missing ${key} in runtime config. Ensure it is provided in unvexa configuration file.`,
    );
  }
  return config[key];
}

/** Makes the configuration in force: `config` laid over `base`. */
export function getMergedRuntimeConfig(config: object, base: object): Tree {
  const merged = mergeTrees(config, base);
  RuntimeConfig.set(merged);
  return merged;
}

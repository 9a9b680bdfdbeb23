import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, mkdirSync, readFileSync, renameSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const SOURCE = join(import.meta.dirname, 'layout.cpp');
const REACT_NATIVE = join(import.meta.dirname, '../../../node_modules/react-native');

export const hasCompiler = (): boolean => spawnSync('g++', ['--version']).status === 0;

/** Compiles the layout engine of the installed React Native, once for each version of it. */
export function buildEngine(): string {
  const key = createHash('sha256')
    .update(readFileSync(join(REACT_NATIVE, 'package.json')))
    .update(readFileSync(SOURCE))
    .digest('hex')
    .slice(0, 12);
  const folder = join(tmpdir(), `phoneLayout-${key}`);
  const program = join(folder, 'layout');
  if (existsSync(program)) return program;

  mkdirSync(folder, { recursive: true });
  const yoga = join(REACT_NATIVE, 'ReactCommon', 'yoga');
  const sources = globSync('yoga/**/*.cpp', { cwd: yoga }).map((file) => join(yoga, file));
  // Another run may be compiling as well, so the finished program takes its place in one step.
  const unfinished = `${program}-${process.pid}`;
  const { status, stderr } = spawnSync(
    'g++',
    ['-std=c++20', '-O1', '-I', yoga, SOURCE, ...sources, '-o', unfinished],
    { encoding: 'utf8' },
  );
  if (status !== 0) throw new Error(`The layout engine could not be compiled:\n${stderr}`);
  renameSync(unfinished, program);
  return program;
}

import { AndroidEngine } from './androidEngine.ts';
import type { EngineTools, Source } from './engine.ts';
import { IosEngine } from './iosEngine.ts';

/** The class `VideoPlayer` of expo-video. */
export function createPlayerClass(tools: EngineTools) {
  const Engine = tools.device.model.system === 'ios' ? IosEngine : AndroidEngine;
  return class extends Engine {
    constructor(source: Source | null) {
      super(source, tools);
    }
  };
}

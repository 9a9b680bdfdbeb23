import type { KeepAwake } from './types';

export function createFakeKeepAwake() {
  const fake: KeepAwake & { isActive: boolean } = {
    isActive: false,
    activate() {
      fake.isActive = true;
    },
    deactivate() {
      fake.isActive = false;
    },
  };
  return fake;
}

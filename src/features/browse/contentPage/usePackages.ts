import { useEffect, useState } from 'react';
import type { PackageRecord } from '@/models/records/catalogue';
import { useStore } from '@/state/store';

/** Nothing while they are loading. Without an answer there is still the choice of all. */
export function usePackages(): readonly PackageRecord[] | undefined {
  const appManager = useStore((store) => store.appManager);
  const [packages, setPackages] = useState<readonly PackageRecord[]>();
  useEffect(() => {
    appManager
      .getApi()
      .fetchPackages()
      .then(
        ({ items }) => setPackages(items ?? []),
        () => setPackages([]),
      );
  }, [appManager]);
  return packages;
}

import type { Asset } from '../../../guards/asset';
import type { BodyProps } from './bodyProps';
import { PackshotBody } from './PackshotBody';
import { useLiveProgress } from './useLiveProgress';

export interface PackshotContentProps extends BodyProps {
  item: Asset;
}

/** The body, with the progress of what is on air moving on. */
export function useViewModel(props: PackshotContentProps) {
  return { ...props, dynamicProgress: useLiveProgress(props) };
}

export const PackshotContent = (props: PackshotContentProps) => (
  <PackshotBody {...useViewModel(props)} />
);

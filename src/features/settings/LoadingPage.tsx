import { NotLoaded } from '@/shared/form';
import { ActivityIndicator, Background } from '@/ui';

interface LoadingPageProps {
  /** Why the last try failed. */
  message?: string;
  isBusy: boolean;
  load: () => Promise<unknown>;
}

/** Stands for a page that can show nothing before its data is there. */
export const LoadingPage = ({ message, isBusy, load }: LoadingPageProps) => (
  <Background>
    {message ? (
      <NotLoaded isClear message={message} isBusy={isBusy} onRetry={() => void load()} />
    ) : (
      <ActivityIndicator />
    )}
  </Background>
);

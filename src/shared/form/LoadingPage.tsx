import { ActivityIndicator, Background } from '@/ui';
import { NotLoaded } from './NotLoaded';

interface LoadingPageProps {
  /** Why the last try failed. */
  message?: string;
  isBusy: boolean;
  load: () => Promise<unknown>;
  /** Shows nothing yet, since it seldom takes long. */
  isQuiet?: boolean;
  onClose?: () => void;
}

/** Stands for a page that can show nothing before its data is there. */
export const LoadingPage = ({
  message,
  isBusy,
  load,
  isQuiet = false,
  onClose,
}: LoadingPageProps) => (
  <Background>
    {message ? (
      <NotLoaded
        isClear
        message={message}
        isBusy={isBusy}
        onRetry={() => void load()}
        onClose={onClose}
      />
    ) : isQuiet ? null : (
      <ActivityIndicator />
    )}
  </Background>
);

import { useNavigation, useRoute } from '@react-navigation/native';
import { Component, type ReactNode } from 'react';
import { t } from '@/base/translations';
import { NotLoaded } from '@/shared/form';
import { useAppErrorHandler } from '@/state/contexts/appErrorHandler';

interface CatcherProps {
  onCrash: (error: unknown) => void;
  /** Stands in the place of what has crashed; `retry` draws that anew. */
  drawNotice: (retry: () => void) => ReactNode;
  children: ReactNode;
}

class Catcher extends Component<CatcherProps, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.onCrash(error);
  }

  private readonly retry = () => this.setState({ hasCrashed: false });

  override render() {
    const { children, drawNotice } = this.props;
    return this.state.hasCrashed ? drawNotice(this.retry) : children;
  }
}

/** A record that no page expects takes down the page that draws it, and nothing else. */
export function PageBoundary({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { name } = useRoute();
  const { setError } = useAppErrorHandler();
  return (
    <Catcher
      onCrash={(error) => setError({ error, screenId: name, isToldByPage: true })}
      drawNotice={(retry) => (
        <NotLoaded
          message={t('ERROR.UNKNOWN')}
          isBusy={false}
          onRetry={retry}
          onClose={navigation.canGoBack() ? () => navigation.goBack() : undefined}
        />
      )}
    >
      {children}
    </Catcher>
  );
}

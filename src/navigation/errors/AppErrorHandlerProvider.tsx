import type { ReactNode } from 'react';
import { toFailure } from '@/models/failures/failureRecord';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import { type LogEvent, NavigationService } from '@/state/manager';
import { useConfirmationModal } from '@/ui';

interface AppErrorHandlerProviderProps {
  logErrorFunction: LogEvent;
  children?: ReactNode;
}

/** Gives screens one way to tell about a failure: a dialog for the viewer, an event for the log. */
export function AppErrorHandlerProvider({
  logErrorFunction,
  children,
}: AppErrorHandlerProviderProps) {
  const { setErrorModal } = useConfirmationModal();
  return (
    <AppErrorHandlerContext
      value={{
        setError({ error, screenId, context, isToldByPage, closeErrorModalCallback }) {
          const failure = toFailure(error);
          logErrorFunction({
            type: 'error',
            subtype: screenId,
            error: String(failure.errorCode ?? 'unknown'),
            context: context ?? NavigationService.getCurrentRoute(),
          });
          if (!isToldByPage) void setErrorModal(failure, closeErrorModalCallback);
        },
      }}
    >
      {children}
    </AppErrorHandlerContext>
  );
}

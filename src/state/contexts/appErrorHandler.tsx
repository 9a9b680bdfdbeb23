import { type ComponentType, createContext, use } from 'react';

export interface ReportedError {
  /** What was caught. */
  error: unknown;
  /** Where it happened: "epg", "detail", "recordPage" and so on. */
  screenId: string;
  context?: string;
  /** The page says it in its own place, so that no dialog has to be closed first. */
  isToldByPage?: boolean;
  /** Runs when the viewer closes the dialog. */
  closeErrorModalCallback?: () => void;
}

export interface AppErrorHandler {
  /** Shows the failure and reports it. */
  setError: (report: ReportedError) => void;
}

// Outside the signed-in app there is no dialog to show it in.
const NO_HANDLER: AppErrorHandler = {
  setError: ({ error }) => console.error(error),
};

export const AppErrorHandlerContext = createContext(NO_HANDLER);

export const useAppErrorHandler = () => use(AppErrorHandlerContext);

export const withAppErrorHandler = <Props extends object>(
  Component: ComponentType<Props & AppErrorHandler>,
) =>
  function WithAppErrorHandler(props: Props) {
    return <Component {...props} {...useAppErrorHandler()} />;
  };

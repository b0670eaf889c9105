import { ErrorPageView, type ErrorPageViewProps } from './ErrorPageView';

/** Shown when the app could not start: offline, or without its channels. */
export const ErrorPage = (props: ErrorPageViewProps) => <ErrorPageView {...props} />;

import type { ReactNode } from "react";
import { ErrorBoundary, type FallbackProps } from "react-error-boundary";
import { RenderErrorsHandler } from "./RenderErrorsHandler";

/** Shows an error screen if a view throws, instead of crashing the whole app. */
export function RenderErrorsBoundary({ children }: { children: ReactNode }) {
  return <ErrorBoundary FallbackComponent={Fallback}>{children}</ErrorBoundary>;
}

function Fallback({ error, resetErrorBoundary }: FallbackProps) {
  return <RenderErrorsHandler error={error} resetError={resetErrorBoundary} />;
}

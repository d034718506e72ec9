import type { ReactNode } from "react";
import { ErrorBoundary, type FallbackProps } from "react-error-boundary";
import { RenderErrorsHandler } from "./RenderErrorsHandler";

/** Keeps a view that fails from taking the app with it. */
export function RenderErrorsBoundary({ children }: { children: ReactNode }) {
  return <ErrorBoundary FallbackComponent={Fallback}>{children}</ErrorBoundary>;
}

function Fallback({ error, resetErrorBoundary }: FallbackProps) {
  return <RenderErrorsHandler error={error} resetError={resetErrorBoundary} />;
}

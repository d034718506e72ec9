import type { ComponentType } from "react";

export interface CrashReportingConfig {
  dsn?: string;
  release: string;
}

export interface CrashReporting {
  init(config: CrashReportingConfig): void;
  /** Goes around the root component. */
  wrap(component: ComponentType): ComponentType;
  captureException(error: unknown): unknown;
  captureMessage(text: string): unknown;
  /** Ends the app as a fault of the system would. */
  nativeCrash(): void;
}

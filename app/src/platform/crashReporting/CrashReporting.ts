import type { ComponentType } from "react";

export interface CrashReportingConfig {
  dsn?: string;
  release: string;
}

export interface CrashReporting {
  init(config: CrashReportingConfig): void;
  /** Wraps the root component. */
  wrap(component: ComponentType): ComponentType;
  captureException(error: unknown): unknown;
  captureMessage(text: string): unknown;
  /** Crashes the app, as a fault in native code would. */
  nativeCrash(): void;
}

import type { ComponentType } from "react";

export interface CrashReportingConfig {
  dsn?: string;
  release: string;
}

export interface CrashReporting {
  init(config: CrashReportingConfig): void;
  /** Prepares the app's root component for crash reporting. */
  wrap(component: ComponentType): ComponentType;
  captureException(error: unknown): unknown;
  captureMessage(text: string): unknown;
  /** Crashes the app, as a fault in native code would. */
  nativeCrash(): void;
}

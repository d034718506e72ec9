import type { Disposer } from "common";

/** Reports whether this process runs without a user interface. */
export interface HeadlessService {
  /** Whether `isHeadless` has been determined. The app renders nothing until then. Observable. */
  readonly initialized: boolean;
  readonly isHeadless: boolean;
  getIsHeadless(): Promise<boolean>;
  subscribe(): Disposer | undefined;
}

export class ConstantHeadlessService implements HeadlessService {
  readonly initialized = true;

  constructor(readonly isHeadless: boolean) {}

  async getIsHeadless(): Promise<boolean> {
    return this.isHeadless;
  }

  subscribe(): undefined {}
}

import type { Disposer } from "common";

/** Tells whether this process runs without anything on screen. */
export interface HeadlessService {
  /** Observable. Nothing is drawn before. */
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

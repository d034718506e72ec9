import type { BusImpl, Either } from "common";

/** Links that open the app or arrive while it's running. */
export interface LocationSource {
  /** Returns the link that opened the app. You can call this at any time and more than once. */
  getInitial(): Promise<Either<string | undefined>>;
  readonly updates: BusImpl<[link: string]>;
}

/** Finds out whether an installed app can open a link. */
export interface LocationQuery {
  /** Rejects if the system can't check the link. */
  canOpen(link: string): Promise<boolean>;
}

/** Lets the system open a URL. */
export interface ExternalLocation {
  open(url: string): Promise<Either>;
}

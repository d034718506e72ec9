import type { BusImpl, Either } from "common";

/** Links that open the app or reach it while it runs. */
export interface LocationSource {
  /** The link that opened the app. Can be asked for at any time and any number of times. */
  getInitial(): Promise<Either<string | undefined>>;
  readonly updates: BusImpl<[link: string]>;
}

/** Knows which links some installed app opens. */
export interface LocationQuery {
  /** May reject. */
  canOpen(link: string): Promise<boolean>;
}

/** Opens addresses outside the app. */
export interface ExternalLocation {
  open(url: string): Promise<Either>;
}

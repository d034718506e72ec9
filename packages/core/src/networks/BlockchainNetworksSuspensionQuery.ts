import { expr, use } from "common";

const DAY = 86_400_000;

/** The time at which the user last closed each network's warning. */
export type ClosedWarnings = Readonly<Record<string, { ts?: number } | undefined>>;

export class BlockchainNetworksSuspensionQueryImpl {
  constructor(private readonly _closedWarnings: ClosedWarnings) {}

  /** A closed warning stays hidden for a day. */
  areSuspended(network: string, now: number | (() => number)): boolean {
    const closedAt = this._closedWarnings[network]?.ts;
    return closedAt !== undefined && expr(() => use(now) < closedAt + DAY);
  }
}

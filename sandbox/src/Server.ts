import type { ServerTime } from "./clock";
import type { Connection, Outbox, PushService } from "./connection";
import type { RecordedTraffic, SimulatedFaults } from "./control";
import type { NumericSettings, SeededRandom, ServerConfig, State } from "./state";

/** The state and services that all parts of the sandbox share. */
export interface Server {
  state: State;
  config: ServerConfig;
  numbers: NumericSettings;
  random: SeededRandom;
  readonly time: ServerTime;
  readonly hasLiveRates: boolean;
  readonly connections: Set<Connection>;
  readonly outbox: Outbox;
  readonly pushService: PushService;
  readonly faults: SimulatedFaults;
  readonly records: RecordedTraffic;
  log(line: string): void;
  /** Call this after anything that may have changed the state. */
  save(): void;
}

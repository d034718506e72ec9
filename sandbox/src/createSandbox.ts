/*
 * Builds one `Server` object that holds the state, settings and services of a sandbox, and wraps
 * it in the public interface. The in-process socket, the REST app, the control commands and the
 * network listeners all work on this same object. State comes from the file if there is one to
 * load, and starts empty otherwise. A reset swaps parts of the object, so other code must read
 * them from `server` each time instead of keeping them.
 */
import { randomBytes } from "node:crypto";
import { realClock, ServerTime } from "./clock";
import { InProcessSocket, Outbox, PushService } from "./connection";
import { createSandboxControl, RecordedTraffic, SimulatedFaults } from "./control";
import { scheduleLimitChanges } from "./domain/limits";
import { generateSigningKey } from "./domain/signatures";
import { resumeWithdrawals } from "./domain/withdrawals";
import { createRestApp, fetchInProcess } from "./rest";
import type { Sandbox, SandboxListener, SandboxOptions } from "./Sandbox";
import type { Server } from "./Server";
import { createInitialServerConfig } from "./seed";
import {
  DEFAULT_NUMERIC_SETTINGS,
  SeededRandom,
  type ServerKeys,
  STATE_VERSION,
  type State,
  StateFile,
} from "./state";

/** The start value for random ids, addresses and codes. It is fixed, so that they are the same in every new sandbox. */
const SEED = 1;

/**
 * Unlike the ids drawn from `SEED`, the keys are random, so tokens from one new sandbox don't fit
 * another.
 */
function newKeys(): ServerKeys {
  return { tokenSecret: randomBytes(32).toString("base64"), signingKey: generateSigningKey() };
}

function newState(keys: ServerKeys): State {
  return { version: STATE_VERSION, random: SEED, keys, accounts: new Map(), usedSeeds: [] };
}

/** Creates an independent back end. Two sandboxes share nothing. */
export function createSandbox(options: SandboxOptions = {}): Sandbox {
  const { clock = realClock, log = () => {} } = options;
  const time = new ServerTime(clock);
  const file = options.stateFile === undefined ? undefined : new StateFile(options.stateFile, clock, log);
  // Keys are generated only if no state was loaded, as new ones would invalidate the tokens issued
  // before a restart.
  const state = file?.load() ?? newState(newKeys());
  const server: Server = {
    state,
    config: createInitialServerConfig(time.now()),
    numbers: { ...DEFAULT_NUMERIC_SETTINGS, ...options.numbers },
    random: new SeededRandom(state),
    time,
    hasLiveRates: options.liveRates ?? false,
    connections: new Set(),
    outbox: new Outbox(),
    pushService: new PushService(),
    faults: new SimulatedFaults(clock),
    records: new RecordedTraffic(time, log),
    log,
    // Passes a function rather than the state, because a reset may replace the state before the
    // delayed save runs. Without a state file this does nothing.
    save: () => file?.saveSoon(() => server.state),
  };
  // Timers don't survive a restart, so withdrawals and limit changes in the loaded accounts are
  // scheduled again.
  for (const account of state.accounts.values()) {
    resumeWithdrawals(server, account);
    scheduleLimitChanges(server, account);
  }

  const reset = () => {
    for (const connection of server.connections) {
      connection.close(1012, "The sandbox was reset");
    }
    // Timers set for the old accounts must not fire once the state is replaced.
    time.clear();
    server.faults.clear();
    server.records.clear();
    // The keys are kept, but accounts and used seeds are dropped, and random values start from
    // `SEED` again.
    server.state = newState(server.state.keys);
    // The old generator was built on the old state object, so the new state needs its own.
    server.random = new SeededRandom(server.state);
    server.config = createInitialServerConfig(time.now());
    // Returns to the numbers that this sandbox was created with, not to the plain defaults.
    server.numbers = { ...DEFAULT_NUMERIC_SETTINGS, ...options.numbers };
    server.save();
  };
  const control = createSandboxControl(server, reset);
  const rest = createRestApp(server, control, options.appFolder);
  const listeners = new Set<SandboxListener>();

  return {
    async listen(address = {}) {
      // Load this only when it is needed, because most tests don't use the network.
      const { listen } = await import("./connection/listen");
      const listener = await listen(server, rest, address);
      listeners.add(listener);
      return listener;
    },
    control,
    connect: (address = "ws://127.0.0.1/api/v1/ws") => new InProcessSocket(server, address),
    fetch: (input, init) => fetchInProcess(rest, input, init),
    async close() {
      // Clients get code 1001 first, since the listeners then cut their sockets without a closing
      // handshake.
      for (const connection of server.connections) {
        connection.close(1001, "The server is stopping");
      }
      await Promise.all([...listeners].map((listener) => listener.close()));
      time.clear();
      // Saved last, so that changes made by requests during the shutdown are included.
      file?.save(server.state);
    },
  };
}

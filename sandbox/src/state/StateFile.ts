import { mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import type { Clock } from "../clock";
import { STATE_VERSION, type State } from "./State";

const SAVE_DELAY = 500;

/** Saves the state in a file that is always complete, even if saving is interrupted. */
export class StateFile {
  private saved = "";
  private alarm: unknown;

  constructor(
    private readonly path: string,
    private readonly clock: Clock,
    private readonly log: (line: string) => void,
  ) {}

  /**
   * Returns `undefined` if there is no valid file. A file with invalid or outdated contents is renamed, so that it
   * isn't overwritten.
   */
  load(): State | undefined {
    let text: string;
    try {
      text = readFileSync(this.path, "utf8");
    } catch {
      return undefined;
    }
    try {
      const { accounts, ...rest } = JSON.parse(text);
      if (rest.version !== STATE_VERSION) {
        throw new Error("The file has an older format");
      }
      const entries = accounts.map((account: { profile: { id: string } }) => [account.profile.id, account]);
      return { ...rest, accounts: new Map(entries) };
    } catch {
      renameSync(this.path, `${this.path}.unreadable`);
      this.log(`The state file can't be read. It has been renamed to ${this.path}.unreadable`);
      return undefined;
    }
  }

  /** Saves after a short delay, so that many changes are written at once. */
  saveSoon(state: () => State): void {
    this.alarm ??= this.clock.setTimeout(() => this.save(state()), SAVE_DELAY);
  }

  save(state: State): void {
    this.clock.clearTimeout(this.alarm);
    this.alarm = undefined;
    const text = JSON.stringify({ ...state, accounts: [...state.accounts.values()] });
    if (text === this.saved) {
      return;
    }
    try {
      mkdirSync(dirname(this.path), { recursive: true });
      writeFileSync(`${this.path}.new`, text, { mode: 0o600 });
      renameSync(`${this.path}.new`, this.path);
      this.saved = text;
    } catch (error) {
      this.log(`The state could not be saved: ${error}`);
    }
  }
}

/*
 * Decides for each request whether it fails, stays unanswered, gets a made-up answer or is
 * answered later. `add` and `hold` register what should happen, and `take` turns that into an
 * effect whose `release` the request handler calls with its answer.
 */
import type { Clock } from "../clock";
import type { Fault } from "./SandboxControl";

interface FaultEffect {
  /** Whether the request never gets an answer. */
  isDropped: boolean;
  error?: Partial<NonNullable<Fault["error"]>>;
  /** Replaces the correct answer. */
  answer?: { value: unknown };
  /** Calls `send` as soon as the answer may be sent. */
  release(send: () => void): void;
}

/** The failures to simulate, by method or REST path. */
export class SimulatedFaults {
  private faults: { fault: Fault; left: number }[] = [];
  private readonly held = new Map<string, (() => void)[]>();

  constructor(private readonly clock: Clock) {}

  add(fault: Fault): void {
    this.faults.push({ fault, left: fault.times ?? 1 });
  }

  hold(target: string): () => void {
    const answers = this.held.get(target) ?? [];
    // Holds on the same target share one list, so the first release sends all answers in it.
    this.held.set(target, answers);
    return () => {
      // After a release or `clear`, a later hold may have a new list, which an old release
      // function must leave alone.
      if (this.held.get(target) === answers) {
        this.held.delete(target);
      }
      for (const send of answers.splice(0)) {
        send();
      }
    };
  }

  /**
   * Uses up one count, so call it once per request. Faults for the same target apply one after
   * another in the order added: with `times` 2, `left` goes from 2 to 1 to 0, and the next fault
   * takes over.
   */
  take(target: string): FaultEffect {
    const held = this.held.get(target);
    const met = this.faults.find((entry) => entry.fault.target === target);
    if (met) {
      met.left -= 1;
      this.faults = this.faults.filter((entry) => entry.left > 0);
    }
    const { kind, error = {}, answer = null, ms = 0 } = met?.fault ?? {};
    return {
      isDropped: kind === "silence",
      error: kind === "error" ? error : undefined,
      answer: kind === "answer" ? { value: answer } : undefined,
      release: (send) => {
        // A hold wins over a delay, whose `ms` is then ignored.
        if (held) {
          held.push(send);
        } else if (kind === "delay") {
          this.clock.setTimeout(send, ms);
        } else {
          send();
        }
      },
    };
  }

  clear(): void {
    this.faults = [];
    this.held.clear();
  }
}

import { type Either, type ErrorObject, error, FULFILLED, PENDING, REJECTED, RouterImpl } from "common";

type Task<Args extends unknown[], Result> = (signal: AbortSignal, ...args: Args) => Promise<Either<Result>>;

interface Outcomes<Args extends unknown[], Result> {
  [PENDING]: Args;
  [FULFILLED]: [Result];
  [REJECTED]: [ErrorObject];
}

/**
 * Runs a task each time `execute` is called. If the previous run is still in progress, aborts it and ignores its
 * result.
 */
export class RetryTaskControllerImpl<Args extends unknown[], Result> {
  readonly state = {
    getStatus: (): keyof Outcomes<Args, Result> | undefined => this._status,
    outcome: new RouterImpl<Outcomes<Args, Result>>(),
  };
  private _status?: keyof Outcomes<Args, Result>;
  private _controller?: AbortController;

  constructor(
    private readonly _execute: Task<Args, Result>,
    private readonly _wrapRawError: (raw: unknown) => ErrorObject,
  ) {}

  execute(...args: Args): void {
    this._controller?.abort();
    const controller = new AbortController();
    this._controller = controller;
    this._status = PENDING;
    this.state.outcome.send(PENDING, ...args);
    void this._run(controller, args);
  }

  /**
   * Aborts the current run. The status changes immediately, but listeners are only notified when the task has ended.
   */
  cancel(): void {
    this._controller?.abort();
    this._status = REJECTED;
  }

  private async _run(controller: AbortController, args: Args): Promise<void> {
    const result = await this._execute(controller.signal, ...args).catch((raw: unknown) =>
      error(this._wrapRawError(raw)),
    );
    if (controller !== this._controller) {
      return;
    }
    this._status = result.success ? FULFILLED : REJECTED;
    if (result.success) {
      this.state.outcome.send(FULFILLED, result.right);
    } else {
      this.state.outcome.send(REJECTED, result.left);
    }
  }
}

import { action, makeObservable, observableRef } from "mobx";
import {
  type AsyncState,
  batchDisposers,
  type Disposer,
  type ErrorObject,
  FULFILLED,
  PENDING,
  REJECTED,
} from "../basics";

interface AuthAnnouncements<R> {
  readonly requests: { readonly domain: { listen(handler: () => void): Disposer } };
  readonly responses: { readonly domain: { listen(handler: (event: { args: [R] }) => void): Disposer } };
  readonly errors: { listen(handler: (error: ErrorObject) => void): Disposer };
}

/** The state and the result of the latest operation of `authClient`, such as signing in or out. */
export class AuthStateService<R> {
  private _latest?: AsyncState<R>;

  constructor(private readonly root: { readonly authClient: AuthAnnouncements<R> }) {
    makeObservable<this, "_latest" | "_set">(this, { _latest: observableRef, _set: action });
  }

  /** `undefined` before the first operation. */
  get latest(): AsyncState<R> | undefined {
    return this._latest;
  }

  subscribe(): Disposer {
    const { requests, responses, errors } = this.root.authClient;
    return batchDisposers(
      requests.domain.listen(() => this._set({ status: PENDING })),
      responses.domain.listen(({ args: [result] }) => this._set({ status: FULFILLED, result })),
      errors.listen((error) => this._set({ status: REJECTED, error })),
    );
  }

  private _set(state: AsyncState<R>): void {
    this._latest = state;
  }
}

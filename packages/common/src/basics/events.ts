import type { Disposer } from "./disposers";
import { type Either, error, success } from "./either";
import { CANCELLATION_ERROR } from "./errors";
import { reportUnexpectedError } from "./unexpectedErrors";

interface Registration<E> {
  readonly handler: (event: E) => void;
  isActive: boolean;
}

/** Calls handlers in the order they were added. A handler can safely add or remove other handlers while it runs. */
class Handlers<E> {
  // Replace this list instead of changing it, so that a running `send` keeps iterating over its own list.
  private _registrations: readonly Registration<E>[] = [];

  add(handler: (event: E) => void): Disposer {
    const registration = { handler, isActive: true };
    this._registrations = [...this._registrations, registration];
    return () => this._remove((other) => other === registration);
  }

  forget(handler: (event: E) => void): void {
    this._remove((registration) => registration.handler === handler);
  }

  send(event: E): void {
    for (const registration of this._registrations) {
      if (registration.isActive) {
        try {
          registration.handler(event);
        } catch (thrown) {
          reportUnexpectedError(thrown);
        }
      }
    }
  }

  private _remove(isRemoved: (registration: Registration<E>) => boolean): void {
    this._registrations = this._registrations.filter((registration) => {
      if (isRemoved(registration)) {
        registration.isActive = false;
      }
      return registration.isActive;
    });
  }
}

export class BusImpl<A extends unknown[] = []> {
  private readonly _handlers = new Handlers<A>();

  send(...args: A): void {
    this._handlers.send(args);
  }

  listen(handler: (...args: A) => void): Disposer {
    return this._handlers.add((args) => handler(...args));
  }
}

type Themes<M> = { [T in keyof M]: unknown[] };
export type RouterEvent<M extends Themes<M>> = { [T in keyof M]: { theme: T; args: M[T] } }[keyof M];

/**
 * Sends events of several types, which are called themes. Handlers that are added through `domain` receive the events
 * of all themes. All handlers are called in the order in which they were added.
 */
export class RouterImpl<M extends Themes<M>> {
  private readonly _handlers = new Handlers<RouterEvent<M>>();

  readonly domain = {
    listen: (handler: (event: RouterEvent<M>) => void): Disposer => this._handlers.add(handler),
    forget: (handler: (event: RouterEvent<M>) => void): void => this._handlers.forget(handler),
  };

  send<T extends keyof M>(theme: T, ...args: M[T]): void {
    this._handlers.send({ theme, args });
  }

  listen<T extends keyof M>(theme: T, handler: (...args: M[T]) => void): Disposer {
    return this._handlers.add((event) => {
      if (event.theme === theme) {
        handler(...(event.args as M[T]));
      }
    });
  }
}

/**
 * `result` resolves with the arguments of the next event of type `theme`, or with a `CANCELLATION_ERROR` after
 * `cancel()`.
 */
export function waitForEvent<M extends Themes<M>, T extends keyof M>(
  router: RouterImpl<M>,
  theme: T,
): { result: Promise<Either<M[T]>>; cancel(): void } {
  let settle: (result: Either<M[T]>) => void;
  const result = new Promise<Either<M[T]>>((resolve) => {
    settle = resolve;
  });
  const finish = (outcome: Either<M[T]>) => {
    dispose();
    settle(outcome);
  };
  const dispose = router.listen(theme, (...args) => finish(success(args)));
  return { result, cancel: () => finish(error({ kind: CANCELLATION_ERROR })) };
}

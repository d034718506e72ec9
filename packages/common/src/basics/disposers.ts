// biome-ignore lint/suspicious/noConfusingVoidType: a `subscribe()` without a disposer returns void.
type OptionalDisposer = Disposer | void;

export type Disposer = () => void;

/** One disposer for all, in the given order. Each is called once. */
export function batchDisposers(...disposers: OptionalDisposer[]): Disposer {
  let pending = disposers;
  return () => {
    const current = pending;
    pending = [];
    for (const dispose of current) {
      dispose?.();
    }
  };
}

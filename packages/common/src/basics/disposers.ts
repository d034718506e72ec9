// biome-ignore lint/suspicious/noConfusingVoidType: a `subscribe()` without a disposer returns void.
type OptionalDisposer = Disposer | void;

export type Disposer = () => void;

/** Combines disposers into one that calls them in order. Each of them is called only once. */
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

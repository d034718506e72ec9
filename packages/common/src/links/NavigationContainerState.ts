import { action, makeObservable, observableRef } from "mobx";
import { BusImpl } from "../basics";

/** The current stack of screens, in a format that is the same for both layouts. */
export class NavigationContainerStateImpl<L> {
  latestState?: L;
  /** Sent after `latestState` has changed, but not when it is cleared. */
  readonly updates = new BusImpl<[L]>();

  constructor() {
    makeObservable<this, "_change">(this, { latestState: observableRef, _change: action });
  }

  setState(list?: L): void {
    this._change(list);
    if (list !== undefined) {
      this.updates.send(list);
    }
  }

  private _change(list?: L): void {
    this.latestState = list;
  }
}

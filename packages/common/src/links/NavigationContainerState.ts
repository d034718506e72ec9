import { action, makeObservable, observableRef } from "mobx";
import { BusImpl } from "../basics";

/** The current stack of screens, independent of the layout. */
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

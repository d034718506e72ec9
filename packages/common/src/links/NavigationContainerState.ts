import { action, makeObservable, observableRef } from "mobx";
import { BusImpl } from "../basics";

/** The stack of screens on show, whatever the layout. */
export class NavigationContainerStateImpl<L> {
  latestState?: L;
  /** Sent after each change to a list, so that listeners find it in `latestState`. */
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

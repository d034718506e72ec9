import type {
  LinkingOptions,
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from "@react-navigation/native";
import { actionBound, makeObservable, observableRef } from "mobx";

interface Root<L> {
  readonly linkingOptionsProvider: { readonly linking: LinkingOptions<ParamListBase> };
  readonly navigationContainerState: { readonly latestState?: L; setState(list?: L): void };
}

/** Connects the navigation container of one layout to the stack of screens that both layouts share. */
export abstract class BaseNavigationContainerBindingImpl<L> {
  ref?: NavigationContainerRef<ParamListBase> = undefined;

  constructor(protected readonly root: Root<L>) {
    makeObservable(this, { ref: observableRef, onRef: actionBound, onReady: actionBound });
  }

  get linking(): LinkingOptions<ParamListBase> {
    return this.root.linkingOptionsProvider.linking;
  }

  onRef(ref: NavigationContainerRef<ParamListBase> | null): void {
    this.ref = ref ?? undefined;
  }

  /** Saves the initial screens, because the container only reports changes. */
  onReady(): void {
    this.saveState();
  }

  /** Saves the current screens immediately, instead of waiting for the container to report them. */
  saveState(): void {
    const list = this._getCurrentState();
    if (list !== undefined) {
      this.root.navigationContainerState.setState(list);
    }
  }

  protected get _latestState(): L | undefined {
    return this.root.navigationContainerState.latestState;
  }

  protected _onStateChange(_state: NavigationState | undefined): void {}

  protected abstract _getCurrentState(): L | undefined;
}

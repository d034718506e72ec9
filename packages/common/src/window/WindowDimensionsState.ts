import { action, computed, computedStruct, makeObservable, observableRef } from "mobx";
import type { BusImpl, Disposer } from "../basics";

export const XS_BREAKPOINT = 0;
export const SM_BREAKPOINT = 480;
export const MD_BREAKPOINT = 768;
export const LG_BREAKPOINT = 960;
export const XL_BREAKPOINT = 1240;

export interface Size {
  width: number;
  height: number;
}

export interface WindowDimensions {
  window: Size;
  screen: Size;
}

/** The size of the app's window and of the whole screen. */
export class WindowDimensionsStateService {
  private _updated?: WindowDimensions;

  constructor(
    private readonly root: {
      readonly windowDimensions: {
        readonly latest: WindowDimensions;
        readonly updates: BusImpl<[WindowDimensions]>;
      };
    },
  ) {
    makeObservable<this, "_updated" | "_update">(this, {
      _updated: observableRef,
      window: computedStruct,
      screen: computedStruct,
      _update: action,
    });
  }

  get window(): Size {
    return (this._updated ?? this.root.windowDimensions.latest).window;
  }

  get screen(): Size {
    return (this._updated ?? this.root.windowDimensions.latest).screen;
  }

  subscribe(): Disposer {
    const { latest, updates } = this.root.windowDimensions;
    // Read the size again, because it may have changed since the first views rendered. For example, the window of a
    // tablet in landscape mode starts in portrait orientation and rotates while the app is starting.
    this._update(latest);
    return updates.listen((dimensions) => this._update(dimensions));
  }

  private _update(dimensions: WindowDimensions): void {
    this._updated = dimensions;
  }
}

interface WindowSizeRoot {
  readonly windowDimensionsState: { readonly window: Size };
}

/** Whether the window is large enough for the wide layout. */
export class LayoutHelperStateImpl {
  constructor(private readonly root: WindowSizeRoot) {
    makeObservable(this, { isLarge: computed });
  }

  get isLarge(): boolean {
    return this.root.windowDimensionsState.window.width >= LG_BREAKPOINT;
  }
}

export class DeviceScreenStateImpl {
  constructor(private readonly root: WindowSizeRoot & { readonly devicePixelRatio: { get(): number } }) {
    makeObservable(this, { pixelRatio: computed });
  }

  get pixelRatio(): number {
    // The pixel ratio itself can't be observed. It can change when the user moves the window to another monitor, so read
    // it again whenever the window's dimensions change.
    void this.root.windowDimensionsState.window;
    return this.root.devicePixelRatio.get();
  }
}

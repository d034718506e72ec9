import {
  type DebugSettings,
  type Disposer,
  device,
  getInternalPath,
  type LayoutHelperStateImpl,
  type LocatorParserImpl,
  type NavigationContainerStateImpl,
} from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { LocationSource } from "../../platform";
import { type CommonNavigationState, commonToLarge, commonToSmall, readIncomingLink } from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";
import { openScreensOnTop } from "./openScreensOnTop";

/** Opens screens of the app by link or path. */
export class BaseNavigationImpl {
  /** The React key of all screens. A new version discards their state and renders them from scratch. */
  version = 0;

  constructor(
    private readonly root: {
      readonly debug: Pick<DebugSettings, "debugEnabled">;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly locationSource: Pick<LocationSource, "updates">;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "setState"
      >;
    },
  ) {
    makeObservable(this, { version: observableRef, reset: action });
  }

  /** Call this at start-up, because a link can arrive before the first screen is rendered. */
  subscribe(): Disposer {
    return this.root.locationSource.updates.listen((link) => this.openLink(link));
  }

  openLink(link: string): void {
    const path = getInternalPath(this.root.locatorParser.parse(link));
    if (path !== undefined) {
      this.openPath(path);
    }
  }

  /** Opens a path on top of the current screens, or inside `Root` if it leads to a tab or page. */
  openPath(path: string): void {
    const { debug, layoutHelperState, navigationContainer, navigationContainerState } = this.root;
    const list = readIncomingLink(path, debug);
    const container = navigationContainer.ref;
    if (!container) {
      // No navigation container is mounted yet. The next one to mount starts with these screens.
      navigationContainerState.setState(list);
      return;
    }
    const open = () =>
      openScreensOnTop(container, layoutHelperState.isLarge ? commonToLarge(list) : commonToSmall(list));
    if (container.isReady()) {
      open();
    } else {
      container.addListener("ready", open);
    }
  }

  /** Closes all screens, and discards their content and the navigation history. */
  reset(): void {
    this.root.navigationContainerState.setState(undefined);
    this.version += 1;
    device.redirectBrowserHistoryToStart();
  }
}

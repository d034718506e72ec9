import {
  batchDisposers,
  type DebugSettings,
  type Disposer,
  device,
  getInternalPath,
  type LayoutHelperStateImpl,
  type LocatorParserImpl,
  type NavigationContainerStateImpl,
} from "common";
import { action, makeObservable, observableRef, reaction } from "mobx";
import type { ConfigExchangeService } from "../../config";
import type { LocationSource } from "../../platform";
import {
  type CommonNavigationState,
  commonToLarge,
  commonToSmall,
  nameToKindMap,
  readIncomingLink,
  type ScreenName,
} from "../routeModel";
import type { JugglerNavigationContainer } from "./JugglerNavigationContainer";
import { openScreensOnTop } from "./openScreensOnTop";
import { containsTabOrPage } from "./stackHelpers";

const EXCHANGE: ScreenName = "PromptSourceCryptoToExchange";

/** Opens screens of the app by link or path. */
export class BaseNavigationImpl {
  /** The React key of all screens. A new version discards their state and renders them from scratch. */
  version = 0;
  /**
   * A link to the exchange that can't be opened until the exchange tab exists, and the screens that were open when the
   * link arrived.
   */
  private _deferredLink?: { list: CommonNavigationState; place?: string };

  constructor(
    private readonly root: {
      readonly configExchange: Pick<ConfigExchangeService, "exchangeConfig">;
      readonly debug: Pick<DebugSettings, "debugEnabled">;
      readonly layoutHelperState: Pick<LayoutHelperStateImpl, "isLarge">;
      readonly locationSource: Pick<LocationSource, "updates">;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly navigationContainer: Pick<JugglerNavigationContainer, "ref">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "latestState" | "setState" | "updates"
      >;
    },
  ) {
    makeObservable(this, { version: observableRef, reset: action });
  }

  /** Call this at start-up, because a link can arrive before the first screen is rendered. */
  subscribe(): Disposer {
    return batchDisposers(
      this.root.locationSource.updates.listen((link) => this.openLink(link)),
      this.root.navigationContainerState.updates.listen((list) => this._openDeferredLink(list)),
      reaction(
        () => this.root.configExchange.exchangeConfig,
        (config) => {
          if (!config?.is_active) {
            this._deferredLink = undefined;
          }
        },
      ),
    );
  }

  openLink(link: string): void {
    const path = getInternalPath(this.root.locatorParser.parse(link));
    if (path !== undefined) {
      this.openPath(path);
    }
  }

  /** Opens a path on top of the current screens, or inside `Root` if it leads to a tab or page. */
  openPath(path: string): void {
    this._deferredLink = undefined;
    const list = readIncomingLink(path, this.root.debug);
    if (!this.deferExchangeLink(list)) {
      this._open(list);
    }
  }

  /**
   * Returns `true` if the link leads to the exchange, but the phone has no exchange tab. Don't open the link in that
   * case. If the server hasn't said yet whether it offers exchanges, this class opens the link as soon as the tab
   * appears, unless the user opens another screen first. If the server offers none, the link is ignored.
   */
  deferExchangeLink(list: CommonNavigationState): boolean {
    const { configExchange, layoutHelperState, navigationContainerState } = this.root;
    const { exchangeConfig } = configExchange;
    const isEarly =
      list.at(-1)?.route.kind === nameToKindMap[EXCHANGE] &&
      !layoutHelperState.isLarge &&
      !exchangeConfig?.is_active;
    if (isEarly && !exchangeConfig) {
      const { latestState } = navigationContainerState;
      this._deferredLink = { list, place: latestState && describePlace(latestState) };
    }
    return isEarly;
  }

  private _openDeferredLink(current: CommonNavigationState): void {
    const early = this._deferredLink;
    if (!early) {
      return;
    }
    const here = describePlace(current);
    early.place ??= here;
    if (here !== early.place) {
      this._deferredLink = undefined;
    } else if (containsTabOrPage(this.root.navigationContainer.ref?.getRootState(), EXCHANGE)) {
      this._deferredLink = undefined;
      this._open(early.list);
    }
  }

  private _open(list: CommonNavigationState): void {
    const { layoutHelperState, navigationContainer, navigationContainerState } = this.root;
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
    this._deferredLink = undefined;
    this.root.navigationContainerState.setState(undefined);
    this.version += 1;
    device.redirectBrowserHistoryToStart();
  }
}

function describePlace(list: CommonNavigationState): string {
  return list.map(({ route }) => route.kind).join();
}

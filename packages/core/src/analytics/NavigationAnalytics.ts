/*
 * Turns navigation changes into usage events: a "page_leave" with the time spent, then a
 * "page_open" for the new screen. Changes come from two sources, the page stack and the sign-in or
 * error screens that cover it, and both end in `_report`. The handlers share the fields below and
 * must update them after reporting, because `_report` still needs the old time stamp.
 */
import {
  type AuthStackNavigationImpl,
  batchDisposers,
  type ConfigurationState,
  type Disposer,
  type NavigationContainerStateImpl,
  type TimeImpl,
} from "common";
import {
  type CommonNavigationState,
  getAnalyticsParams,
  stateToAnalyticsPath,
} from "../navigation/routeModel";
import type { AnalyticsNotificationService } from "./AnalyticsNotificationService";
import { Domain, EventType } from "./events";

/** Reports which screens users open and how long they stay. */
export class NavigationAnalyticsServiceImpl {
  /**
   * The latest page, even if it is covered and hasn't been reported yet.
   */
  private _previousUrl?: string;
  /**
   * The covering screen, or `undefined` while the pages are visible.
   */
  private _previousAuthRoute?: string;
  /**
   * The time from which `time_spend` is counted. Page changes under a covering screen leave it
   * alone, since that screen stays open.
   */
  private _timeStamp = 0;

  constructor(
    private readonly root: {
      readonly analyticsNotificationService: Pick<AnalyticsNotificationService, "addEvent">;
      readonly authStackNavigation: Pick<AuthStackNavigationImpl, "updates">;
      readonly configuration: Pick<ConfigurationState, "values">;
      readonly navigationContainerState: Pick<
        NavigationContainerStateImpl<CommonNavigationState>,
        "latestState" | "updates"
      >;
      readonly time: TimeImpl;
    },
  ) {}

  subscribe(): Disposer {
    const { authStackNavigation, navigationContainerState } = this.root;
    // Reports the page that is already open. Should the listener receive the same state again, the
    // comparison of urls ignores it.
    if (navigationContainerState.latestState) {
      this._onPageChange(navigationContainerState.latestState);
    }
    return batchDisposers(
      navigationContainerState.updates.listen((list) => this._onPageChange(list)),
      authStackNavigation.updates.listen((route) => this._onAuthRouteChange(route)),
    );
  }

  /** Forgets the last screen, so that the next user's events don't mention it. */
  reset(): void {
    // If nothing covers the pages, the next one is then reported even if its url is the same,
    // without `from` and without a "page_leave" before it.
    this._previousUrl = undefined;
  }

  private _onPageChange(list: CommonNavigationState): void {
    const top = list.at(-1);
    // An empty stack has no top route to report, so the previous page still counts as open.
    if (!top) {
      return;
    }
    const url = stateToAnalyticsPath(list);
    // Don't report a screen while a sign-in or error screen covers it.
    if (this._previousAuthRoute === undefined && url !== this._previousUrl) {
      this._report(url, this._previousUrl, getAnalyticsParams(top.route));
      this._timeStamp = this.root.time.now();
    }
    // Also set if nothing was reported, so that `_onAuthRouteChange` can report this page once the
    // covering screen closes.
    this._previousUrl = url;
  }

  private _onAuthRouteChange(route: string | undefined): void {
    if (route !== undefined) {
      // A second covering screen follows the first one, not the page beneath them.
      this._report(route, this._previousAuthRoute ?? this._previousUrl);
    } else if (this._previousUrl !== undefined) {
      // The page becomes visible again and counts as newly opened, but its params aren't included.
      this._report(this._previousUrl, this._previousAuthRoute);
    }
    this._previousAuthRoute = route;
    this._timeStamp = this.root.time.now();
  }

  private _report(url: string, from: string | undefined, params?: object): void {
    const { analyticsNotificationService, configuration, time } = this.root;
    const host = configuration.values.tovrinWalletRestApiUrl;
    const domain = Domain.Navigation;
    // The very first screen has no predecessor, so there is nothing to leave.
    if (from !== undefined) {
      const time_spend = time.now() - this._timeStamp;
      analyticsNotificationService.addEvent({
        name: EventType.PageLeave,
        meta: { domain, url: from, time_spend, host },
      });
    }
    analyticsNotificationService.addEvent({
      name: EventType.PageOpen,
      meta: { domain, url, ...(from !== undefined && { from }), host, ...(params && { params }) },
    });
  }
}

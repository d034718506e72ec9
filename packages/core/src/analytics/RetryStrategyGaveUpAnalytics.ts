/*
 * Queues a usage event with the current screen's path when the retry strategy becomes idle because
 * it gave up. The path is read at that moment, so it tells where the user was when the connection
 * was lost for good.
 */
import {
  type Disposer,
  type IntervalRetryStrategyImpl,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
} from "common";
import type { AnalyticsNotificationService } from "./AnalyticsNotificationService";
import { EventType } from "./events";
import { getCurrentScreenPath } from "./getCurrentScreenPath";

/** Reports that the app has given up connecting to the server. */
export class RetryStrategyGaveUpAnalyticsServiceImpl {
  constructor(
    private readonly root: Parameters<typeof getCurrentScreenPath>[0] & {
      readonly analyticsNotificationService: Pick<AnalyticsNotificationService, "addEvent">;
      readonly retryStrategy: Pick<IntervalRetryStrategyImpl, "state">;
    },
  ) {}

  subscribe(): Disposer {
    return this.root.retryStrategy.state.listen(RETRY_STRATEGY_IDLE, (result) => {
      // Other results of becoming idle aren't reported.
      if (result === RETRY_STRATEGY_GAVE_UP) {
        // The event stays in the queue until the app can make requests again.
        this.root.analyticsNotificationService.addEvent({
          name: EventType.SocketUnreachable,
          meta: { url: getCurrentScreenPath(this.root) },
        });
      }
    });
  }
}

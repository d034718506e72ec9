export { AnalyticsNotificationService } from "./AnalyticsNotificationService";
export { AppearanceAnalyticsServiceImpl } from "./AppearanceAnalytics";
export { type AnalyticsEvent, Domain, EventType } from "./events";
export { getCurrentScreenPath } from "./getCurrentScreenPath";
export { NavigationAnalyticsServiceImpl } from "./NavigationAnalytics";
export { RetryStrategyGaveUpAnalyticsServiceImpl } from "./RetryStrategyGaveUpAnalytics";

export { AnalyticsNotificationService } from "./AnalyticsNotificationService";
export { AppearanceAnalyticsServiceImpl } from "./AppearanceAnalytics";
export { type AnalyticsEvent, Domain, EventType } from "./events";
export { getPageUrl } from "./getPageUrl";
export { NavigationAnalyticsServiceImpl } from "./NavigationAnalytics";
export { RetryStrategyGaveUpAnalyticsServiceImpl } from "./RetryStrategyGaveUpAnalytics";

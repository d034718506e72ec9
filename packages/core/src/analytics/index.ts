export * from "./AnalyticsNotificationService";
export * from "./events";
export * from "./getPageUrl";
export * from "./NavigationAnalytics";
export * from "./RetryStrategyGaveUpAnalytics";

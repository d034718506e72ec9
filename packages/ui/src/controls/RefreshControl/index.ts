export * from "./CommonRefreshControl";

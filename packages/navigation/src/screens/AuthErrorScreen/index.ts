export * from "./AuthErrorScreen";
export * from "./ErrorNotice";
export * from "./getErrorContent";

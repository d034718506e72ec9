export { CommonRefreshControl, StyledRefreshControl } from "./CommonRefreshControl";

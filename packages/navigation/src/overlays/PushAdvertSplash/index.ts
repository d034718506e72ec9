export { PushAdvertSplashContainer } from "./PushAdvertSplashContainer";

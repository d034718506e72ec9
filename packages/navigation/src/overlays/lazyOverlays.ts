// The overlays that only appear now and then. Browsers load them after the first screen.
export { InstallNativeSpotBinding } from "./Adverts/spots/InstallNativeSpotBinding";
export { InstallTelegramSpotBinding } from "./Adverts/spots/InstallTelegramSpotBinding";
export { NewModalSpotBinding } from "./Adverts/spots/NewModalSpotBinding";
export { SplashSpotBinding } from "./Adverts/spots/SplashSpotBinding";
export { BlockchainNetworkWarningBinding } from "./BlockchainNetworks/BlockchainNetworkWarningBinding";
export { PushAdvertSplashScreen } from "./PushAdvertSplash/PushAdvertSplashScreen";
export { UpdateAppView } from "./UpdateApp/UpdateAppView";

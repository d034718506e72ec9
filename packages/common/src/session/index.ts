export * from "./AccountLinkageHandler";
export * from "./AuthStateService";
export * from "./BaseFreshTokenState";
export * from "./DeviceIdentification";
export * from "./Jwt";
export * from "./LauidProvider";
export * from "./OAuth2RestClient";
export * from "./StubTelegramMiniApp";

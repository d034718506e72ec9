export * from "./WebSocketFactoryImpl";

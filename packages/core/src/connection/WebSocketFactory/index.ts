export { WebSocketFactoryImpl } from "./WebSocketFactoryImpl";

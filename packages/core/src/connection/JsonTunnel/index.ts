export * from "./StringToJsonTunnelAdapter";

export { StringToJsonTunnelAdapter } from "./StringToJsonTunnelAdapter";

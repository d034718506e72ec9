export { ManualClock } from "./ManualClock";
export { connect, JsonRpcCallError, signIn, TestClient, waitForMessages } from "./TestClient";

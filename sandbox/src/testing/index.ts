export { ManualClock } from "./ManualClock";
export { CallError, connect, signIn, TestClient, waitForMessages } from "./TestClient";

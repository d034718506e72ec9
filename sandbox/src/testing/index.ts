export { ManualClock } from "./ManualClock";
export { arrival, CallError, connect, signIn, TestClient } from "./TestClient";

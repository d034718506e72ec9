export { Connection, type Transport } from "./Connection";
export { InProcessSocket } from "./InProcessSocket";
export { Outbox } from "./Outbox";
export { PushService } from "./PushService";

export { Connection, type Wire } from "./Connection";
export { InProcessSocket } from "./InProcessSocket";
export { Outbox } from "./Outbox";
export { PushService } from "./PushService";

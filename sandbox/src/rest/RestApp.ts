import type { Hono } from "hono";

/** All HTTP paths of the sandbox. Their handlers find the client's IP address in `c.env.ip`. */
export type RestApp = Hono<{ Bindings: { ip: string } }>;

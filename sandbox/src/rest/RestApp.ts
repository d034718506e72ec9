import type { Hono } from "hono";

/** The REST paths. Besides the request, they get the caller's IP address. */
export type RestApp = Hono<{ Bindings: { ip: string } }>;

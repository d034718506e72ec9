import type { Hono } from "hono";

/** What a REST path knows of its caller besides the request. */
export type RestApp = Hono<{ Bindings: { ip: string } }>;

export * from "./ConnectionSpawnerService";

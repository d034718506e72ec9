export { ConnectionSpawnerService } from "./ConnectionSpawnerService";

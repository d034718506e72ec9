export {
  type AccountIdEvents,
  AccountIdStoreService,
  INITIALIZE,
  LOG_IN,
  LOG_OUT,
  SWITCH,
} from "./AccountIdStoreService";

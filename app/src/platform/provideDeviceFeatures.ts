// Expo adds features that the phone's JavaScript engine lacks, and loads parts of the bundle on demand.
import "expo";
import { provideDeviceFeatures } from "common";
import { listenToBackButton, redirectBrowserHistoryToStart } from "./backButton";
import { clipboard } from "./clipboard";
import { files } from "./files";
import { locales } from "./locales";
import { picker } from "./picker";
import { randomBytes } from "./randomValues";
import { storage } from "./storage";
import { openSettings, openSystemSettings } from "./systemSettings";

provideDeviceFeatures({
  storage,
  files,
  picker,
  clipboard,
  locales,
  listenToBackButton,
  redirectBrowserHistoryToStart,
  randomBytes,
  openSettings,
  openSystemSettings,
});

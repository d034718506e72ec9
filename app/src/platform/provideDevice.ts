// Fills the gaps of the phone's engine and loads parts of the bundle on demand.
import "expo";
import { provideDevice } from "common";
import { getLocales } from "expo-localization";
import { onHardwareBack } from "./backButton";
import { clipboard } from "./clipboard";
import { files } from "./files";
import { randomBytes } from "./randomValues";
import { storage } from "./storage";
import { openSettings } from "./systemSettings";

provideDevice({
  storage,
  files,
  clipboard,
  locales: () =>
    getLocales().map(({ languageCode, languageTag }) => ({
      languageCode: languageCode ?? undefined,
      languageTag,
    })),
  onHardwareBack,
  randomBytes,
  openSettings,
});

import Constants from "expo-constants";

const extra = Constants.expoConfig?.extra;

/** What the environment of the build says about the services around the app. */
export const buildSettings = {
  sentryDsn: readText(extra?.sentryDsn),
  tenjinSdkKey: readText(extra?.tenjinSdkKey),
};

function readText(value: unknown): string | undefined {
  return typeof value === "string" && value !== "" ? value : undefined;
}

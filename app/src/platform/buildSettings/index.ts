import Constants from "expo-constants";

const extra = Constants.expoConfig?.extra;

/** The settings of third-party services. The build reads them from its environment variables. */
export const buildSettings = {
  sentryDsn: readText(extra?.sentryDsn),
  tenjinSdkKey: readText(extra?.tenjinSdkKey),
};

function readText(value: unknown): string | undefined {
  return typeof value === "string" && value !== "" ? value : undefined;
}

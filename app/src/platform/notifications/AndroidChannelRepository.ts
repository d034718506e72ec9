import {
  type AndroidChannel,
  AndroidImportance,
  AndroidVisibility,
} from "react-native-notify-kit/dist/types/NotificationAndroid.js";

/** How a message should attract the user's attention. */
interface ChannelDescription {
  lights: boolean;
  vibration: boolean;
  sound: boolean;
}

const FLAGS = ["lights", "vibration", "sound"] as const;
const BOTH = [true, false];

/**
 * The notification channels, which users find in the system settings. Android keeps the sound and vibration of an
 * existing channel, so changing them requires a new ID.
 */
export class AndroidChannelRepositoryImpl {
  private static readonly _NAME_CHANNEL_MAP: ReadonlyMap<string, AndroidChannel> = new Map([
    [
      "wallet_deposit",
      {
        id: "sole-v1-wallet_deposit",
        name: "Wallet deposit",
        badge: true,
        sound: "coin",
        lights: true,
        lightColor: "#F7931A",
        vibration: true,
        vibrationPattern: [300, 700],
        bypassDnd: false,
        importance: AndroidImportance.HIGH,
        visibility: AndroidVisibility.PRIVATE,
      },
    ],
  ]);
  private static readonly _BACKUP_CHANNEL_PREFIX = "simple-static-v1";

  /**
   * Returns the channel called `name`. If there is none, returns a general channel with the lights, vibration and sound
   * of `description`.
   */
  getChannel(name: string | undefined, description: ChannelDescription): AndroidChannel {
    const named = AndroidChannelRepositoryImpl._NAME_CHANNEL_MAP.get(name ?? "");
    return named ?? AndroidChannelRepositoryImpl._getBackupChannel(description);
  }

  *getChannels(): Generator<AndroidChannel> {
    yield* AndroidChannelRepositoryImpl._NAME_CHANNEL_MAP.values();
    for (const description of AndroidChannelRepositoryImpl._getAllDescriptions()) {
      yield AndroidChannelRepositoryImpl._getBackupChannel(description);
    }
  }

  private static _getBackupChannel(description: ChannelDescription): AndroidChannel {
    const words = FLAGS.filter((flag) => description[flag]);
    return {
      id: [AndroidChannelRepositoryImpl._BACKUP_CHANNEL_PREFIX, ...words].join("-"),
      name: words.length > 0 ? `Notifications with ${words.join(" & ")}` : "Silent notifications",
      badge: true,
      lights: description.lights,
      vibration: description.vibration,
      ...(description.sound && { sound: "default" }),
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
    };
  }

  private static _getAllDescriptions(): ChannelDescription[] {
    return BOTH.flatMap((lights) =>
      BOTH.flatMap((vibration) => BOTH.map((sound) => ({ lights, vibration, sound }))),
    );
  }
}

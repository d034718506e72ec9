/*
 * Draws a user card that follows the light or dark appearance, with a Telegram badge on top of it.
 */
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { TelegramSvg } from "ui/icons";
import { UserCardDarkSvg, UserCardSvg } from "ui/images";

const BADGE = 38;

/** The user, with the sign of where else he is known. */
export const UserCardIcon = observer(function UserCardIcon() {
  const { isDark } = useRoot().appearance;
  return (
    <View>
      {isDark ? <UserCardDarkSvg /> : <UserCardSvg />}
      <Badge>
        <TelegramSvg width={BADGE} height={BADGE} color="#fff" secondColor="#28abee" />
      </Badge>
    </View>
  );
});

/**
 * Absolute, so that the badge lies over the picture and takes no room in the layout.
 */
const Badge = variance(View)(() => ({ root: { position: "absolute", top: 16, right: 8 } }));

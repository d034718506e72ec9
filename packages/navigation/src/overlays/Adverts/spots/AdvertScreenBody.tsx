import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, type ImageStyle, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ButtonVariant } from "ui";
import type { AdvertViewProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { AdvertPanel, MIN_PICTURE_HEIGHT } from "./AdvertPanel";

interface Props extends AdvertViewProps {
  image?: string;
}

/** An advert that fills the whole screen on phones. */
export const AdvertScreenBody = observer(function AdvertScreenBody({
  image,
  actions,
  onActionPress,
  ...panel
}: Props) {
  const { top } = useSafeAreaInsets();
  const style = { minHeight: top + MIN_PICTURE_HEIGHT };
  return (
    <AdvertPanel
      {...panel}
      topInset={top}
      picture={
        image ? (
          <Picture source={{ uri: image }} resizeMode="cover" style={style} />
        ) : (
          <Filler style={style} />
        )
      }
    >
      <AdvertButtons
        actions={actions}
        getVariant={() => ButtonVariant.Primary}
        withoutIcons
        onPress={({ link }) => void onActionPress(link)}
        style={{ alignSelf: "center", width: "100%", maxWidth: 345 }}
      />
    </AdvertPanel>
  );
});

const Picture = variance(Image)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    width: "100%",
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    ...mediaQuery<ImageStyle>({ [LG_BREAKPOINT]: { flexGrow: 0, flexShrink: 100, flexBasis: 250 } }),
  },
}));

/**
 * Replaces a missing picture. On phones, it keeps the texts at the bottom of the screen. In wide windows, it leaves
 * room for the close button.
 */
const Filler = variance(View)(({ mediaQuery }) => ({
  root: { flex: 1, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexGrow: 0, flexBasis: 47 } }) },
}));

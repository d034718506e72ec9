/*
 * Fills an `AdvertPanel` with a picture of fixed height and lets the texts and buttons take the
 * remaining space through `grows`. A press passes only the action's link to `onActionPress`, while
 * the title, body and `onClose` go to the panel unchanged.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, type ImageStyle, View } from "react-native";
import { useIsDimensions } from "ui";
import type { AdvertViewProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { AdvertPanel, MIN_PICTURE_HEIGHT } from "./AdvertPanel";

export interface AffiliateAdvertProps extends AdvertViewProps {
  image?: string;
}

export const AffiliateAdvertBody = observer(function AffiliateAdvertBody({
  image,
  actions,
  onActionPress,
  ...panel
}: AffiliateAdvertProps) {
  // In wide windows the buttons share one row in equal widths. In narrow ones they stay in a
  // column, and the automatic top margin pushes them to the bottom of the growing content.
  const isWide = useIsDimensions("lg");
  return (
    <AdvertPanel
      {...panel}
      grows
      picture={image ? <Picture source={{ uri: image }} resizeMode="cover" /> : <CloseButtonSpace />}
    >
      <AdvertButtons
        actions={actions}
        onPress={({ link }) => void onActionPress(link)}
        style={isWide ? { flexDirection: "row" } : { marginTop: "auto" }}
        buttonStyle={isWide && { flex: 1 }}
      />
    </AdvertPanel>
  );
});

/** If there isn't enough space, the picture shrinks before the texts do. */
const Picture = variance(Image)(({ mediaQuery }) => ({
  root: {
    flexShrink: 100,
    width: "100%",
    height: 246,
    minHeight: MIN_PICTURE_HEIGHT,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    ...mediaQuery<ImageStyle>({ [LG_BREAKPOINT]: { borderTopLeftRadius: 0, borderTopRightRadius: 0 } }),
  },
}));

/**
 * Stands in for a missing picture, so that the headline starts below the close button, which is
 * positioned over the panel.
 */
const CloseButtonSpace = variance(View)(() => ({ root: { height: 47 } }));

import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, type ImageStyle, View, type ViewStyle } from "react-native";
import { CloseButton, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout, useIsDimensions } from "ui";
import type { AdvertViewProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { AdvertText, AdvertTitle } from "./advertTexts";

export interface AffiliateAdvertProps extends AdvertViewProps {
  image?: string;
}

export const AffiliateAdvertBody = observer(function AffiliateAdvertBody({
  image,
  title,
  body,
  actions,
  onActionPress,
  onClose,
}: AffiliateAdvertProps) {
  const isWide = useIsDimensions("lg");
  return (
    <Panel>
      <CloseButton onPress={onClose} />
      {image ? <Picture source={{ uri: image }} resizeMode="cover" /> : <RoomForClose />}
      <Content insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <AdvertTitle accessibilityRole="header">{title}</AdvertTitle>
        <AdvertText>{body}</AdvertText>
        <AdvertButtons
          actions={actions}
          onPress={({ link }) => void onActionPress(link)}
          style={isWide ? { flexDirection: "row" } : { marginTop: "auto" }}
          buttonStyle={isWide && { flex: 1 }}
        />
      </Content>
    </Panel>
  );
});

const Panel = variance(View)(({ palette, mediaQuery }) => ({
  root: {
    flex: 1,
    width: "100%",
    overflow: "hidden",
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({
      [LG_BREAKPOINT]: { flexGrow: 0, flexBasis: "auto", maxWidth: 620, borderRadius: 6 },
    }),
  },
}));

/** Gives way on a low window, so that the buttons stay in reach. */
const Picture = variance(Image)(({ mediaQuery }) => ({
  root: {
    flexShrink: 1,
    width: "100%",
    height: 246,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    ...mediaQuery<ImageStyle>({ [LG_BREAKPOINT]: { borderTopLeftRadius: 0, borderTopRightRadius: 0 } }),
  },
}));

const RoomForClose = variance(View)(() => ({ root: { height: 47 } }));

const Content = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    flexGrow: 1,
    gap: 10,
    paddingTop: 20,
    paddingHorizontal: 20,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 30, paddingBottom: 30 } }),
  },
}));

import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { observer } from "mobx-react-lite";
import { Image, type ImageStyle, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ButtonVariant, CloseButton, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout } from "ui";
import type { AdvertViewProps } from "../useAdvertProps";
import { AdvertButtons } from "./AdvertButtons";
import { AdvertText, AdvertTitle } from "./advertTexts";

interface Props extends AdvertViewProps {
  image?: string;
}

/** An advert that takes the whole phone. */
export const AdvertScreenBody = observer(function AdvertScreenBody({
  image,
  title,
  body,
  actions,
  onActionPress,
  onClose,
}: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Panel>
      <CloseButton style={{ top: 15 + top }} onPress={onClose} />
      {image ? <Picture source={{ uri: image }} resizeMode="cover" /> : <Filler />}
      <Content insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <AdvertTitle accessibilityRole="header">{title}</AdvertTitle>
        <AdvertText>{body}</AdvertText>
        <AdvertButtons
          actions={actions}
          getVariant={() => ButtonVariant.Primary}
          withoutIcons
          onPress={({ link }) => void onActionPress(link)}
          style={{ alignSelf: "center", width: "100%", maxWidth: 345 }}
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
      [LG_BREAKPOINT]: { flexGrow: 0, flexBasis: "auto", maxWidth: 620, borderRadius: 8 },
    }),
  },
}));

const Picture = variance(Image)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    width: "100%",
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    ...mediaQuery<ImageStyle>({ [LG_BREAKPOINT]: { flexGrow: 0, flexBasis: 250 } }),
  },
}));

/** In the place of a picture: the texts stay at the bottom of the phone. */
const Filler = variance(View)(({ mediaQuery }) => ({
  root: { flex: 1, ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { flexGrow: 0, flexBasis: 47 } }) },
}));

const Content = variance(SafeAreaLayout)(({ mediaQuery }) => ({
  root: {
    gap: 10,
    paddingTop: 20,
    paddingHorizontal: 20,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { padding: 30, paddingBottom: 30 } }),
  },
}));

/*
 * Shows a notice that something wasn't found, with a button that calls `toMain`. The app version
 * appears above the notice in the narrow layout only.
 */
import { LG_BREAKPOINT } from "common";
import { ScrollView, variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, type ViewStyle } from "react-native";
import { Button, ButtonVariant, SafeAreaInset, SafeAreaLayout, useIsDimensions } from "ui";
import { ErrorNotice } from "../../../parts/AuthErrorScreen";

interface Props {
  toMain: () => void;
  version: string;
}

export const NotFoundScreen = observer(function NotFoundScreen({ toMain, version }: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // The button stays outside the `ScrollView`, so a long description scrolls while the button
  // remains in place. `flexGrow` lets short content fill the height that is left.
  return (
    <Page insets={SafeAreaInset.ALL} extra={{ top: 15, bottom: 15 }}>
      {!isWide && <Version>{version}</Version>}
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <ErrorNotice title={strings["notFound.title"]} description={strings["notFound.description"]} />
      </ScrollView>
      <MainButton variant={ButtonVariant.Primary} title={strings["notFound.button"]} onPress={toMain} />
    </Page>
  );
});

const Page = variance(SafeAreaLayout)(({ palette, mediaQuery }) => ({
  root: {
    flex: 1,
    paddingHorizontal: 15,
    backgroundColor: palette.background,
    ...mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { borderRadius: 10 } }),
  },
}));

const Version = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), fontSize: 13, textAlign: "right", color: palette.uiMain },
}));

/**
 * From the breakpoint up, the button is centred and grows to 350 at most; below it, no extra style
 * applies.
 */
const MainButton = variance(Button)(({ mediaQuery }) => ({
  root: mediaQuery<ViewStyle>({ [LG_BREAKPOINT]: { alignSelf: "center", width: "100%", maxWidth: 350 } }),
}));

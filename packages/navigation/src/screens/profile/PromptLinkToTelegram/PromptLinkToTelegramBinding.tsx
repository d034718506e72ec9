import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Text, View, type ViewStyle } from "react-native";
import {
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  PageButton,
  SafeAreaInset,
  SafeAreaScrollView,
  SheetOrDialog,
} from "ui";
import { TelegramWidget } from "../../../parts";
import type { PhoneScreenProps } from "../../../way";
import { closeToProfile } from "../closeToProfile";
import { UserCardIcon } from "./UserCardIcon";

/** Leads to Telegram's log-in, so that the wallet opens there as well. */
export const PromptLinkToTelegramBinding = observer(function PromptLinkToTelegramBinding(
  screen: PhoneScreenProps<"PromptLinkToTelegram">,
) {
  const { layoutHelperState } = useRoot();
  const strings = useStrings();
  const [isWidgetVisible, setIsWidgetVisible] = useState(false);
  const close = () => closeToProfile(screen, layoutHelperState.isLarge);
  return (
    <SheetOrDialog title={strings["linkToTelegram.title"]} width={620} height={560} onClose={close}>
      <TelegramWidget
        visible={isWidgetVisible}
        onLinked={close}
        onRequestClose={() => setIsWidgetVisible(false)}
      />
      <Body insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <Words>
          <UserCardIcon />
          <Description>
            {strings["linkToTelegram.toTelegramDescription1"]}{" "}
            <Strong>{strings["linkToTelegram.toTelegramDescription2"]}</Strong>
          </Description>
        </Words>
        <PageButton
          testID="link_tg_btn"
          variant={ButtonVariant.Primary}
          title={strings["linkToTelegram.linkAccount"]}
          isLoading={isWidgetVisible}
          onPress={() => setIsWidgetVisible(true)}
        />
      </Body>
    </SheetOrDialog>
  );
});

const Body = variance(SafeAreaScrollView)(
  ({ mediaQuery }) => ({
    root: {},
    content: {
      flexGrow: 1,
      gap: 30,
      ...mediaQuery<ViewStyle>({ 0: { padding: 15 }, [LG_BREAKPOINT]: { padding: 20, paddingBottom: 20 } }),
    },
  }),
  (_theme, { content }) => ({ contentContainerStyle: content }),
);

const Words = variance(View)(() => ({
  root: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 25 },
}));

const Description = variance(Text)(({ palette, fontByWeight }) => ({
  root: {
    ...fontByWeight("400"),
    maxWidth: 460,
    fontSize: 16,
    lineHeight: 23,
    textAlign: "center",
    color: palette.textMain,
  },
}));

const Strong = variance(Text)(({ fontByWeight }) => ({ root: fontByWeight("700") }));

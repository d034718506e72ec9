/*
 * Puts the account's details, its verification and the base currency side by side for the wide
 * layout. Only the details card gets callbacks: linking to Telegram and deleting the account open
 * screens of their own, while an interaction merely updates this route.
 */
import { CommonActions } from "@react-navigation/native";
import { variance } from "common/views";
import { ProfileCard } from "core";
import { observer } from "mobx-react-lite";
import { View, type ViewStyle } from "react-native";
import type { WidePageProps } from "../../../helpers";
import { VerificationCard } from "../../identity/VerificationCard";
import { BaseCard } from "../BaseCurrency";
import { DetailsCard } from "./DetailsCard";

/** What the user's account is, in cards. */
export const LargeShowProfileBinding = observer(function LargeShowProfileBinding({
  navigation,
}: WidePageProps<"ShowProfile">) {
  // setParams merges focusedCard into the params of this route, so other params stay and no new
  // screen is opened.
  return (
    <Cards>
      <DetailsCard
        onInteraction={() =>
          navigation.dispatch(CommonActions.setParams({ focusedCard: ProfileCard.Details }))
        }
        onLinkToTelegramPress={() => navigation.navigate("PromptLinkToTelegram")}
        onDeleteAccountPress={() => navigation.navigate("PromptAccountDeletion")}
      />
      <VerificationCard />
      <BaseCard />
    </Cards>
  );
});

/**
 * The media query is spread last, so its horizontal padding is added to the styles above it.
 */
const Cards = variance(View)(({ mediaQuery }) => ({
  root: {
    flex: 1,
    flexDirection: "row",
    gap: 20,
    paddingBottom: 30,
    ...mediaQuery<ViewStyle>({ 1220: { paddingHorizontal: 30 } }),
  },
}));

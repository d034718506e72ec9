import { CommonActions } from "@react-navigation/native";
import { ProfileCard } from "core";
import { observer } from "mobx-react-lite";
import { CardRow } from "ui/cards";
import type { WidePageProps } from "../../../way";
import { VerificationCard } from "../../identity/VerificationCard";
import { BaseCard } from "../BaseCurrency";
import { DetailsCard } from "./DetailsCard";

/** What the user's account is, in cards. */
export const LargeShowProfileBinding = observer(function LargeShowProfileBinding({
  navigation,
}: WidePageProps<"ShowProfile">) {
  return (
    <CardRow>
      <DetailsCard
        onInteraction={() =>
          navigation.dispatch(CommonActions.setParams({ focusedCard: ProfileCard.Details }))
        }
        onLinkToTelegramPress={() => navigation.navigate("PromptLinkToTelegram")}
        onDeleteAccountPress={() => navigation.navigate("PromptAccountDeletion")}
      />
      <VerificationCard />
      <BaseCard />
    </CardRow>
  );
});

/*
 * Shows the user's details as a card and lets them rename themselves, copy the user ID, or go on
 * to the prompts for linking Telegram and deleting the account. The facts come from the account
 * store, and only a name being typed is kept locally. The save button sends that name through
 * useSaveNickname, whose callback then drops the local copy. Linking and deletion are not done
 * here: their buttons just open the prompt in question.
 */
import { TouchableOpacity, useTheme, variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { Text, View } from "react-native";
import { Button, ButtonVariant, Input, InputType } from "ui";
import { BodyTag, CardButtonTag, CardHeader } from "ui/cards";
import { CopySvg, TrashSvg } from "ui/icons";
import { SettingsCard, type StepViews, useAppNavigation } from "../../../appNavigation";
import { useSaveNickname } from "../PromptNickname";
import { useCopyUserId } from "./useCopyUserId";

/** The name, user ID, Telegram account and e-mail address of the user. */
const Details = observer(function Details() {
  // Read within an observer, so the card follows later changes of the account. It can be missing,
  // hence the fallbacks below.
  const { account } = useRoot().accountStore;
  const strings = useStrings();
  const { palette } = useTheme();
  const savedName = account?.name ?? "";
  const appNavigation = useAppNavigation();
  // Undefined means that there is no unsaved typing, so the account's name is shown. An emptied
  // field is "" and not undefined, and `??` keeps it. With "Ann" saved, undefined shows "Ann"
  // while "" shows an empty field; with `||` the old name would spring back as soon as the user
  // deleted the last letter.
  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? savedName;
  // After saving, show the account's name instead of the typed one, so that changes from other devices appear, too.
  const { save, isSaving } = useSaveNickname(() => setTypedName(undefined));
  const copyUserId = useCopyUserId();
  return (
    <>
      <CardHeader title={strings["profileSettingsScreen.detailsTitle"]} />
      <BodyTag style={{ gap: 20 }}>
        <Input
          type={InputType.Email}
          label={strings["profileSettingsScreen.updateNicknameLabel"]}
          placeholder={strings["profileSettingsScreen.updateNicknamePlaceholder"]}
          value={name}
          onChangeText={setTypedName}
        />
        <Fact label={strings["profileSettingsScreen.updateUserIdLabel"]} value={account?.user_id ?? ""}>
          <TouchableOpacity
            accessibilityLabel={strings["receiveCryptoScreen.copy"]}
            hitSlop={12}
            onPress={copyUserId}
          >
            <CopySvg width={18} height={18} color={palette.info} />
          </TouchableOpacity>
        </Fact>
        <DetailsTelegramButton
          telegramUsername={account?.telegram_username || "-"}
          onLinkToTelegramPress={() => appNavigation.open("PromptLinkToTelegram")}
        />
        <Fact label={strings["profileSettingsScreen.emailLabel"]} value={account?.email || "-"}>
          <TouchableOpacity
            testID="remove-account-btn"
            accessibilityLabel={strings["profileSettingsScreen.deleteAccount"]}
            hitSlop={12}
            onPress={() => appNavigation.open("PromptAccountDeletion")}
          >
            <TrashSvg width={22} height={22} color={palette.uiMain} />
          </TouchableOpacity>
        </Fact>
        <CardButtonTag
          variant={ButtonVariant.Primary}
          title={strings["profileSettingsScreen.saveButton"]}
          isLoading={isSaving}
          style={{ marginTop: "auto" }}
          // The server would reject an empty user ID.
          onPress={() => void save({ name, user_id: account?.user_id || undefined })}
        />
      </BodyTag>
    </>
  );
});

/**
 * The three routes share one view because the form shows all of these details at once. Using the
 * same component for each also means that a change between the routes doesn't ask for a different
 * form, which would lose a name being typed.
 */
const STEPS: StepViews<"profileDetails"> = {
  PROMPT_NICKNAME_ROUTE: Details,
  PROMPT_USER_ID_ROUTE: Details,
  PROMPT_EMAIL_ROUTE: Details,
};

/** The card with the user's details, on the profile page of the wide layout. */
export function DetailsCard() {
  return <SettingsCard card="profileDetails" steps={STEPS} First={Details} />;
}

/**
 * The user name in a frame, with the button for linking beside it. The hyphen doubles as the sign
 * for "not linked": the caller passes "-" for a missing or empty name, and the button can be
 * pressed for just that value. So "-" enables it and "ann" disables it. Whoever changes the
 * placeholder must change it in both places.
 */
const DetailsTelegramButton = observer(function DetailsTelegramButton({
  telegramUsername,
  onLinkToTelegramPress,
}: {
  telegramUsername: string;
  onLinkToTelegramPress: () => void;
}) {
  const strings = useStrings();
  return (
    <View>
      <Label>Telegram</Label>
      <View style={{ flexDirection: "row", gap: 10 }}>
        <Frame style={{ flex: 1 }}>
          <Value numberOfLines={1}>{telegramUsername}</Value>
        </Frame>
        <Button
          testID="settings_telegram_btn"
          variant={ButtonVariant.Primary}
          title={strings["linkToTelegram.add"]}
          disabled={telegramUsername !== "-"}
          onPress={onLinkToTelegramPress}
        />
      </View>
    </View>
  );
});

/**
 * A label above a framed value, with room for an action such as a copy button after the value. The
 * value is limited to one line, so a long e-mail address is cut off and doesn't make the frame
 * higher.
 */
function Fact({ label, value, children }: { label: string; value: string; children?: ReactNode }) {
  return (
    <View>
      <Label>{label}</Label>
      <Frame>
        <Value numberOfLines={1}>{value}</Value>
        {children}
      </Frame>
    </View>
  );
}

const Label = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), marginBottom: 10, fontSize: 14, lineHeight: 16, color: palette.textMain },
}));

/**
 * Shared by the facts and the Telegram row, so that they look alike. The height is a minimum, so
 * frames with and without an icon match, yet larger text can still stretch them.
 */
const Frame = variance(View)(({ palette }) => ({
  root: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: palette.uiSecondary,
    borderRadius: 6,
    backgroundColor: palette.uiPrimary,
  },
}));

/**
 * Takes the width that is left in the frame, which pushes an action after it to the far edge.
 */
const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flex: 1, fontSize: 15, color: palette.textPrimary },
}));

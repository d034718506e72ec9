import { type RouteProp, useRoute } from "@react-navigation/native";
import { TouchableOpacity, useTheme, variance } from "common/views";
import { type FocusedParams, ProfileCard, RouteKind, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef, useState } from "react";
import { Text, View } from "react-native";
import { Button, ButtonVariant, Input, InputType } from "ui";
import { BodyTag, CardButtonTag, CardHeader, LgProfileCardContainer } from "ui/cards";
import { CopySvg, TrashSvg } from "ui/icons";
import { useKeepTyped, useWay } from "../../../way";
import { useSaveName } from "../PromptNickname";
import { useCopyUserId } from "./useCopyUserId";

/** Name, numbers and addresses of the account. Of them the name can be changed. */
export const DetailsCard = observer(function DetailsCard() {
  const { account } = useRoot().accountStore;
  const strings = useStrings();
  const { palette } = useTheme();
  const savedName = account?.name ?? "";
  const way = useWay();
  const onInteraction = () => way.keep({ focusedCard: ProfileCard.Details });
  const { params } = useRoute<RouteProp<{ ShowProfile: FocusedParams | undefined }>>();
  const [typedName, setTypedName] = useState(() => readTypedName(params?.focusedDetails));
  const name = typedName ?? savedName;
  useKeepTyped(() => {
    if (typedName !== undefined) {
      const step = { kind: RouteKind.PROMPT_NICKNAME_ROUTE, params: { name } };
      const focusedDetails = name === savedName ? undefined : step;
      way.keep({ focusedDetails });
    }
  });
  // Once it is saved, the field shows the account's name again, which may change elsewhere.
  const sentName = useRef<string>(undefined);
  const { save, isSaving } = useSaveName(() =>
    setTypedName((typed) => (typed === sentName.current ? undefined : typed)),
  );
  const copyUserId = useCopyUserId();
  return (
    <LgProfileCardContainer>
      <CardHeader title={strings["profileSettingsScreen.detailsTitle"]} />
      <BodyTag style={{ gap: 20 }}>
        <Input
          type={InputType.Email}
          label={strings["profileSettingsScreen.updateNicknameLabel"]}
          placeholder={strings["profileSettingsScreen.updateNicknamePlaceholder"]}
          value={name}
          onChangeText={setTypedName}
          onFocus={onInteraction}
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
          onLinkToTelegramPress={() => way.open("PromptLinkToTelegram")}
        />
        <Fact label={strings["profileSettingsScreen.emailLabel"]} value={account?.email || "-"}>
          <TouchableOpacity
            testID="remove-account-btn"
            accessibilityLabel={strings["profileSettingsScreen.deleteAccount"]}
            hitSlop={12}
            onPress={() => way.open("PromptAccountDeletion")}
          >
            <TrashSvg width={18} height={18} color={palette.error} />
          </TouchableOpacity>
        </Fact>
        <CardButtonTag
          variant={ButtonVariant.Primary}
          title={strings["profileSettingsScreen.saveButton"]}
          disabled={!account}
          isLoading={isSaving}
          style={{ marginTop: "auto" }}
          onFocus={onInteraction}
          onPress={() => {
            sentName.current = name;
            void save({ name, user_id: account?.user_id });
          }}
        />
      </BodyTag>
    </LgProfileCardContainer>
  );
});

/** On the phone the name has a screen of its own. */
function readTypedName(step: FocusedParams["focusedDetails"]): string | undefined {
  return step?.kind === RouteKind.PROMPT_NICKNAME_ROUTE ? step.params?.name : undefined;
}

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

const Value = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("400"), flex: 1, fontSize: 15, color: palette.textPrimary },
}));

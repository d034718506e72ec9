import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { EXTRA_BOTTOM_OFFSET, InputScreen, SafeAreaInset } from "ui";
import { type ScreenProps, useAppNavigation, useSaveDraft } from "../../../appNavigation";
import { useSaveNickname } from "./useSaveNickname";

export const PromptNicknameBinding = observer(function PromptNicknameBinding({
  route,
}: ScreenProps<"PromptNickname">) {
  const { accountStore } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const typed = useRef(route.params?.name);
  useSaveDraft(() => appNavigation.saveInRoute({ name: typed.current }));
  const { save, isSaving } = useSaveNickname(appNavigation.back);
  return (
    <InputScreen
      keyboardAvoiding
      insets={SafeAreaInset.BOTTOM}
      extra={{ bottom: EXTRA_BOTTOM_OFFSET }}
      value={route.params?.name ?? accountStore.account?.name ?? ""}
      label={strings["profileSettingsScreen.updateNicknameLabel"]}
      placeholder={strings["profileSettingsScreen.updateNicknamePlaceholder"]}
      isSaving={isSaving}
      onChange={(name) => {
        typed.current = name;
      }}
      onSubmit={(name) => void save({ name })}
    />
  );
});

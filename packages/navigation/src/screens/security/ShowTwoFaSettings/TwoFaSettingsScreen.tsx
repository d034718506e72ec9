/*
 * Lists the actions that can require a second factor, each with a switch, and offers to disable
 * two-factor authentication altogether. Presses go to `twoFaSettingsState`, which holds the edits.
 * Once it reports `isEdited`, a bar appears whose button hands the included and excluded actions
 * to the prompt for a code. This component doesn't save anything itself.
 */
import { LG_BREAKPOINT } from "common";
import { variance } from "common/views";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { View, type ViewStyle } from "react-native";
import {
  BlockText,
  BlockTitle,
  Button,
  ButtonVariant,
  EXTRA_BOTTOM_OFFSET,
  SafeAreaInset,
  SafeAreaLayout,
  SettingsBlock,
  SettingsPage,
  useIsDimensions,
  useIsExchangeAllowed,
} from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { AnnotationTooltip } from "./AnnotationTooltip";
import { TotpActionSwitch, TotpActionsSkeleton } from "./TotpActionSwitch";
import { WITHDRAWAL } from "./twoFaActionNames";

/** Lets the user choose which actions need a second factor. */
export const TwoFaSettingsScreen = observer(function TwoFaSettingsScreen() {
  const { twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const isWide = useIsDimensions("lg");
  const { isExchangeAllowed } = useIsExchangeAllowed();
  // Whether the explanation for the fixed action is open. It is local, because it isn't part of
  // the settings to save.
  const [isExplained, setIsExplained] = useState(false);
  // `useCallback` keeps the same function when a render is caused by a switch or the tooltip, as
  // long as the state object is the same.
  useRetryUntilLoaded(
    useCallback(async () => {
      await twoFaSettingsState.refresh();
      // Read `isLoaded` only after the refresh has ended, because this result tells the hook
      // whether loading has succeeded.
      return twoFaSettingsState.isLoaded;
    }, [twoFaSettingsState]),
  );

  // The filter affects only what is displayed. What gets submitted comes from `getIncluded` and
  // `getExcluded` on the state, not from this list. The last row has to be found in the filtered
  // list: if the third of three actions is a hidden exchange, `length` is 2 and the row with index
  // 1 is the one without a line below it.
  const actions = twoFaSettingsState.actions.filter(({ type }) => type !== "exchange" || isExchangeAllowed);
  // The tooltip is inside the same `View` as the rows because it is positioned against that
  // parent, which puts it directly above the first row.
  return (
    <>
      <SettingsPage>
        <SettingsBlock>
          <BlockTitle>
            {strings[isWide ? "secureTwoFactorAuthScreen.final.text" : "2FA.settings.block1.title"]}
          </BlockTitle>
          <BlockText>{strings["2FA.settings.block1.desc"]}</BlockText>
        </SettingsBlock>
        <SettingsBlock>
          <BlockTitle>{strings["2FA.settings.block2.title"]}</BlockTitle>
          <View>
            {isExplained && (
              <AnnotationTooltip
                title={strings["2FASettings.tooltip.title"]}
                description={strings["2FASettings.tooltip.desc"]}
                onClose={() => setIsExplained(false)}
              />
            )}
            {!twoFaSettingsState.isLoaded && <TotpActionsSkeleton />}
            {actions.map((action, index) => {
              // A withdrawal can't be switched here. Pressing it opens the explanation, and
              // pressing it again closes it, so `switchAction` is never called for it from this
              // list.
              const isFixed = action.type === WITHDRAWAL;
              // The type is the React key, so each type may occur only once in `actions`.
              return (
                <TotpActionSwitch
                  key={action.type}
                  action={action}
                  isFixed={isFixed}
                  last={index === actions.length - 1}
                  onPress={() =>
                    isFixed ? setIsExplained(!isExplained) : twoFaSettingsState.switchAction(action)
                  }
                />
              );
            })}
          </View>
        </SettingsBlock>
        <Button
          testID="disable-2fa-btn"
          variant={ButtonVariant.Danger}
          title={strings["secureTwoFactorAuthScreen.disable2FAButton"]}
          onPress={() =>
            appNavigation.open("PromptOtpToDisableTwoFa", {
              providerKind: twoFaSettingsState.currentTwoFaProvider,
            })
          }
        />
      </SettingsPage>
      {twoFaSettingsState.isEdited && (
        <SaveBar insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
          <Button
            variant={ButtonVariant.Primary}
            title={strings["secureTwoFactorAuthScreen.submit"]}
            onPress={() =>
              appNavigation.open("PromptOtpToChangeTwoFaSettings", {
                included: twoFaSettingsState.getIncluded(),
                excluded: twoFaSettingsState.getExcluded(),
              })
            }
          />
        </SaveBar>
      )}
    </>
  );
});

/** Stays visible below the list, even if the list is long. */
const SaveBar = variance(SafeAreaLayout)(({ palette, mediaQuery }) => ({
  root: {
    borderTopWidth: 1,
    borderTopColor: palette.uiSecondary,
    ...mediaQuery<ViewStyle>({
      0: { padding: 16, backgroundColor: palette.uiPrimary },
      [LG_BREAKPOINT]: { paddingVertical: 15, paddingHorizontal: 20, backgroundColor: "transparent" },
    }),
  },
}));

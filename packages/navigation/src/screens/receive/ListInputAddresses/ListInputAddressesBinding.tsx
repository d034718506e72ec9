/*
 * Shows the address list and puts its back and change-network actions into the navigation bar. The
 * result of `useDepositAddresses` goes to the screen as props, and to the handlers in the bar
 * through a ref.
 */
import { TouchableOpacity, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useLayoutEffect, useRef } from "react";
import { createNavigationBar } from "ui";
import { BlockchainSvg, LinkSvg } from "ui/icons";
import type { ScreenProps } from "../../../appNavigation";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useDepositAddresses } from "./useDepositAddresses";

export const ListInputAddressesBinding = observer(function ListInputAddressesBinding({
  navigation,
  route,
}: ScreenProps<"ListInputAddresses">) {
  const strings = useStrings();
  const { palette } = useTheme();
  const list = useDepositAddresses(route.params);
  // The hook returns new handlers on each render. With the ref, the bar calls the latest ones
  // although the effect below doesn't depend on them, so the options aren't set again on each
  // render.
  const latest = useRef(list);
  latest.current = list;
  const title = strings["screenTitle.receive"];
  const networkLabel = strings["receiveCryptoScreen.networkBottomSheet.title"];
  // A boolean, because the effect only has to run again when the button appears or disappears.
  const canChangeNetwork = list.goToChangeNetwork !== undefined;
  useLayoutEffect(() => {
    navigation.setOptions({
      header: createNavigationBar({
        screenTitle: title,
        titleIcon: <LinkSvg color={palette.info} />,
        withBackButton: true,
        onEmptyHistoryBack: () => latest.current.onBackPress(),
        rightButton: canChangeNetwork && (
          <TouchableOpacity
            accessibilityLabel={networkLabel}
            hitSlop={10}
            onPress={() => latest.current.goToChangeNetwork?.()}
          >
            <BlockchainSvg color={palette.info} />
          </TouchableOpacity>
        ),
      }),
    });
  }, [navigation, canChangeNetwork, title, networkLabel, palette]);
  return <ReceiveCryptoAddressesScreen {...list} />;
});

import { TouchableOpacity, useTheme } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useLayoutEffect } from "react";
import { createNavigationBar } from "ui";
import { BlockchainSvg, LinkSvg } from "ui/icons";
import type { PhoneScreenProps } from "../../../way";
import { ReceiveCryptoAddressesScreen } from "./ReceiveCryptoAddressesScreen";
import { useInputAddresses } from "./useInputAddresses";

export const ListInputAddressesBinding = observer(function ListInputAddressesBinding(
  screen: PhoneScreenProps<"ListInputAddresses">,
) {
  const strings = useStrings();
  const { palette } = useTheme();
  const { navigation, route } = screen;
  const list = useInputAddresses(screen);
  const canChangeNetwork = list.goToChangeNetwork !== undefined;
  useLayoutEffect(() => {
    navigation.setOptions({
      header: createNavigationBar({
        screenTitle: strings["screenTitle.receive"],
        titleIcon: <LinkSvg color={palette.info} />,
        withBackButton: true,
        rightButton: canChangeNetwork && (
          <TouchableOpacity
            accessibilityLabel={strings["receiveCryptoScreen.networkBottomSheet.title"]}
            hitSlop={10}
            onPress={() => navigation.navigate("PromptReceiveNetwork", route.params)}
          >
            <BlockchainSvg color={palette.info} />
          </TouchableOpacity>
        ),
      }),
    });
  }, [navigation, route.params, canChangeNetwork, strings, palette]);
  return <ReceiveCryptoAddressesScreen {...list} />;
});

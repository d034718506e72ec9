import { variance } from "common/views";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Text, View } from "react-native";
import { Button, ButtonVariant, EXTRA_BOTTOM_OFFSET, SafeAreaInset, SafeAreaLayout, SheetOrDialog } from "ui";
import { TovrinWalletLogoDarkSvg } from "ui/images";

interface Props {
  onButtonClick: () => void;
  onClose: () => void;
}

export const UpdateAppView = observer(function UpdateAppView({ onButtonClick, onClose }: Props) {
  const strings = useStrings();
  return (
    <SheetOrDialog title={strings["updateAppScreen.soft.title"]} width={450} onClose={onClose}>
      <UpdateAppBody insets={SafeAreaInset.BOTTOM} extra={{ bottom: EXTRA_BOTTOM_OFFSET }}>
        <Row>
          <LogoTile>
            <TovrinWalletLogoDarkSvg width={56} height={56} />
          </LogoTile>
          <Texts>
            <Name>Tovrin Wallet App</Name>
            <Description>{strings["updateAppScreen.soft.text"]}</Description>
          </Texts>
        </Row>
        <Button
          variant={ButtonVariant.Primary}
          title={strings["updateAppScreen.btn"]}
          onPress={onButtonClick}
        />
      </UpdateAppBody>
    </SheetOrDialog>
  );
});

const UpdateAppBody = variance(SafeAreaLayout)(() => ({
  root: { gap: 25, paddingTop: 15, paddingHorizontal: 20 },
}));

const Row = variance(View)(() => ({ root: { flexDirection: "row", alignItems: "center", gap: 15 } }));

/** The logo is drawn for light ground, under both themes. */
const LogoTile = variance(View)(({ palette }) => ({
  root: {
    width: 74,
    height: 74,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: palette.whitey,
  },
}));

const Texts = variance(View)(() => ({ root: { flex: 1, gap: 4 } }));

const Name = variance(Text)(({ palette, fontByWeight }) => ({
  root: { ...fontByWeight("700"), fontSize: 16, color: palette.textMain },
}));

const Description = variance(Text)(({ palette }) => ({
  root: { fontSize: 16, lineHeight: 22, color: palette.textMain },
}));

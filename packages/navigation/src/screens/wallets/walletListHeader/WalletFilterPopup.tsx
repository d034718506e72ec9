/*
 * Opens the list of wallet filters as a dialog over the page, placed relative to the header it is
 * anchored to. Opening starts a measurement of the anchor, whose result is stored as the position
 * and triggers the render that shows the panel. The parent owns the opened state, so a press
 * outside the panel only calls `onClose`.
 */
import { TouchableWithoutFeedback, variance } from "common/views";
import { useStrings, type WalletsFilterOption } from "core";
import { observer } from "mobx-react-lite";
import { type RefObject, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { DialogLayer, Overlay, useIsDimensions } from "ui";
import { ListWalletOptions } from "./ListWalletOptions";

interface Props {
  /** The header of the wallet list. The popup opens below its title. */
  anchor: RefObject<View | null>;
  isOpened: boolean;
  selectedFilterOption: WalletsFilterOption;
  onFilterOptionPress?: (option: WalletsFilterOption) => void;
  onClose: () => void;
}

/** Lets the user choose a filter in the wide layout. The phone has a sheet for this. */
export const WalletFilterPopup = observer(function WalletFilterPopup({
  anchor,
  isOpened,
  selectedFilterOption,
  onFilterOptionPress,
  onClose,
}: Props) {
  const strings = useStrings();
  const isWide = useIsDimensions("lg");
  // Stays `undefined` until the first measurement arrives, which keeps the panel from appearing in
  // a wrong place first.
  const [position, setPosition] = useState<{ left: number; top: number }>();
  // The anchor can only be measured once it is mounted, hence the effect. A header at (20, 100) on
  // the page puts the panel at left 35, top 150.
  useEffect(() => {
    if (isOpened) {
      anchor.current?.measure((_x, _y, _width, _height, pageX, pageY) =>
        setPosition({ left: pageX + 15, top: pageY + 50 }),
      );
    }
  }, [isOpened, anchor]);

  // The touchable area fills the dialog and comes before the panel, so it lies beneath it and
  // catches only the presses beside the panel.
  return isWide && isOpened && position ? (
    <Overlay>
      <DialogLayer aria-label={strings["coinFilter.Title"]} onClose={onClose}>
        <TouchableWithoutFeedback
          style={StyleSheet.absoluteFill}
          accessibilityRole="none"
          onPress={onClose}
        />
        <Panel style={position}>
          <ListWalletOptions
            selectedFilterOption={selectedFilterOption}
            onFilterOptionPress={onFilterOptionPress}
          />
        </Panel>
      </DialogLayer>
    </Overlay>
  ) : null;
});

const Panel = variance(View)(({ palette }) => ({
  root: {
    position: "absolute",
    width: 350,
    overflow: "hidden",
    borderRadius: 6,
    boxShadow: "0px 2px 10px #00000026",
    backgroundColor: palette.uiAdditional2,
  },
}));

import { useMemo } from "react";
import { Image, View } from "react-native";
import { SvgUri } from "react-native-svg";
import type { Icon } from "ui/icons";

const SIZE = 20;

/** The picture at an address as the icon of a button. What can't be drawn leaves its place empty. */
export function useRemoteIcon(uri: string | undefined): Icon | undefined {
  return useMemo(
    () =>
      uri
        ? ({ style, color }) => (
            <View style={[{ width: SIZE, height: SIZE }, style]}>
              {/\.svg(?:[?#]|$)/i.test(uri) ? (
                <SvgUri uri={uri} width={SIZE} height={SIZE} color={color} onError={() => {}} />
              ) : (
                <Image source={{ uri }} resizeMode="contain" style={{ width: SIZE, height: SIZE }} />
              )}
            </View>
          )
        : undefined,
    [uri],
  );
}

import { useMemo } from "react";
import { Image, View } from "react-native";
import { SvgUri } from "react-native-svg";
import type { Icon } from "ui/icons";

const SIZE = 20;

/** Returns a button icon that shows the picture at `uri`. If the picture can't be rendered, its space stays empty. */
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

import { SafeAreaView } from "common/views";
import { observer } from "mobx-react-lite";
import type { ComponentPropsWithRef } from "react";
import { type ExtraSpace, type Insets, translateEdges } from "./SafeAreaInset";
import { useExtraStyle } from "./useExtraStyle";

interface Props extends Omit<ComponentPropsWithRef<typeof SafeAreaView>, "edges"> {
  insets?: Insets;
  extra?: ExtraSpace;
}

/** A view that keeps its content clear of the device's bars at the edges in `insets`. */
export const SafeAreaLayout = observer(function SafeAreaLayout({ insets, extra, style, ...others }: Props) {
  const extraStyle = useExtraStyle(insets, extra);
  return <SafeAreaView edges={translateEdges(insets)} style={[extraStyle, style]} {...others} />;
});

import { useCallback, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import type { Size } from "../../window";

/** The size of the view that gets `onLayout`, zero before its first layout. */
export function useSize(): [size: Size, onLayout: (event: LayoutChangeEvent) => void] {
  const [size, setSize] = useState<Size>({ width: 0, height: 0 });
  const onLayout = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    setSize((latest) => (latest.width === width && latest.height === height ? latest : { width, height }));
  }, []);
  return [size, onLayout];
}

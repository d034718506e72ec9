import { useRoute } from "@react-navigation/native";
import { useRoot } from "core";
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";

type Memory = Map<string, { page: string; isLarge: boolean; kept: object }>;

const PageMemory = createContext<Memory | undefined>(undefined);

/** Stands around pages that take each other's place, and around both layouts. What they keep is gone with it. */
export function PageMemoryProvider({ children }: { children: ReactNode }) {
  const [memory] = useState<Memory>(() => new Map());
  return <PageMemory value={memory}>{children}</PageMemory>;
}

/**
 * What a page finds again when the reader comes back to it, by whatever way, or has turned the window. One that he opens
 * anew starts without it.
 */
export function usePageMemory<Kept extends object>(): Partial<Kept> {
  const memory = useContext(PageMemory);
  const { key: page, name } = useRoute();
  const { layoutHelperState } = useRoot();
  const [kept] = useState<Partial<Kept>>(() => {
    const latest = memory?.get(name);
    return latest && (latest.page === page || latest.isLarge !== layoutHelperState.isLarge)
      ? latest.kept
      : {};
  });
  useEffect(() => {
    memory?.set(name, { page, isLarge: layoutHelperState.isLarge, kept });
  }, [memory, name, page, layoutHelperState, kept]);
  return kept;
}

import { useRoute } from "@react-navigation/native";
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";

type Memory = Map<string, { page: string; kept: object }>;

const PageMemory = createContext<Memory | undefined>(undefined);

/** Stands around pages that take each other's place. What they keep is gone with it. */
export function PageMemoryProvider({ children }: { children: ReactNode }) {
  const [memory] = useState<Memory>(() => new Map());
  return <PageMemory value={memory}>{children}</PageMemory>;
}

/**
 * What a page finds again when the reader comes back to it, by whatever way. One that he opens anew starts without it.
 * The phone's stack keeps its screens themselves.
 */
export function usePageMemory<Kept extends object>(): Partial<Kept> {
  const memory = useContext(PageMemory);
  const { key: page, name } = useRoute();
  const [kept] = useState<Partial<Kept>>(() => {
    const latest = memory?.get(name);
    return latest?.page === page ? latest.kept : {};
  });
  useEffect(() => {
    memory?.set(name, { page, kept });
  }, [memory, name, page, kept]);
  return kept;
}

/** What the phone's engine has of ES2023. It lacks `toSorted`. */
interface ReadonlyArray<T> {
  findLast<S extends T>(isWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
interface Array<T> extends ReadonlyArray<T> {}

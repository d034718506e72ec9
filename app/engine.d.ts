/** What the phone's engine has of ES2023. It lacks `toSorted`. */
interface ReadonlyArray<T> {
  findLast<S extends T>(isStillWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isStillWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isStillWanted: (value: T, index: number) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
interface Array<T> extends ReadonlyArray<T> {}

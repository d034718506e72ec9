import { readdirSync } from "node:fs";
import { join } from "node:path";

/**
 * The result of a benchmark, which fails if `ratio` is above `limit`. `ratio` usually compares two measurements from
 * the same run.
 */
export interface Result {
  name: string;
  ratio: number;
  limit: number;
}

const wanted = process.argv.slice(2);

function findBenchmarks(): string[] {
  return readdirSync(__dirname, { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".bench.ts"))
    .filter((file) => wanted.length === 0 || wanted.some((name) => file.includes(name)))
    .sort();
}

async function main(): Promise<void> {
  for (const file of findBenchmarks()) {
    const { run }: { run(): Promise<Result[]> } = await import(join(__dirname, file));
    for (const { name, ratio, limit } of await run()) {
      const isWithin = ratio <= limit;
      console.log(`${isWithin ? "ok  " : "SLOW"}  ${ratio.toFixed(2)} (at most ${limit})  ${name}`);
      process.exitCode ||= isWithin ? 0 : 1;
    }
  }
}

void main();

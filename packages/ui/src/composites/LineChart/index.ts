export { type ChartPoint, LineChart } from "./LineChart";

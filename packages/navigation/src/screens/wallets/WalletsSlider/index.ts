export { WalletsSlider } from "./WalletsSlider";

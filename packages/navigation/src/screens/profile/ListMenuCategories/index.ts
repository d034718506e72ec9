export { ListMenuCategoriesBinding } from "./ListMenuCategoriesBinding";

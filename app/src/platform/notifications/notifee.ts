export { default as notifee } from "react-native-notify-kit";

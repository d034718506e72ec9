/** The numbers by which the device's storage identifies the spots where adverts were closed. */
export enum CompactAdvertSpot {
  splash_mobile,
  splash_desktop,
  new_modal_mobile,
  new_modal_desktop,
  install_native_mobile,
  install_native_desktop,
  install_telegram_mobile,
  install_telegram_desktop,
}

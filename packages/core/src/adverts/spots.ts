/**
 * The spots where adverts can appear. The device stores these numbers to remember where the user has closed an advert.
 */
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

/**
 * No settings are needed on phones. They render enough rows ahead by default, and keep the first visible row in place.
 */
export const scrollProps = {};

/**
 * No settings are needed on phones. They render enough rows ahead by default, and the visible rows stay in place when
 * more are added at the end.
 */
export const scrollProps = {};

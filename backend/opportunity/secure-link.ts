/**
 * True only for absolute https addresses; `canParse` goes first because the constructor throws on
 * malformed ones.
 */
export const isSecureLink = (address: string) => URL.canParse(address) && new URL(address).protocol === "https:";

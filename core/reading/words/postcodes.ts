// What the post needs to know of a place, and what it tells of the country.

/** "PH1 5HB" */
const BRITISH = "[A-Z]{1,2}\\d[\\dA-Z]?\\s*\\d[A-Z]{2}";
/** "V94 T2K1" */
const IRISH = "[A-Z]\\d[\\dW]\\s*(?=.{0,3}\\d)[\\dA-Z]{4}";
/** "N6A 3K7" */
const CANADIAN = "[A-Z]\\d[A-Z] ?\\d[A-Z]\\d";
/** "Dublin 7", "Dublin 6W" */
const DISTRICT_OF_DUBLIN = "(?<=Dublin )\\d{1,2}W?";

/** No other country's codes have these forms. */
export const LETTERED_POSTCODE = `${BRITISH}|${IRISH}|${CANADIAN}|${DISTRICT_OF_DUBLIN}`;

const TELLING: Readonly<Record<string, RegExp>> = {
  GB: new RegExp(`(?<![\\p{L}\\d])${BRITISH}(?=$|,)`, "u"),
  IE: new RegExp(`(?<![\\p{L}\\d])(?:${IRISH}|${DISTRICT_OF_DUBLIN})(?=$|,)`, "u"),
  CA: new RegExp(`(?<![\\p{L}\\d])${CANADIAN}(?=$|,)`, "u"),
  NZ: /\sNZ$/,
};
const LONGEST_ADDRESS = 200;

/** The code of the country that an address ends in, by the form of its postcode: there is a Perth in Scotland too. */
export const countryCodeByPost = (address: string): string | undefined =>
  address.length > LONGEST_ADDRESS
    ? undefined
    : Object.keys(TELLING).find((country) => TELLING[country]?.test(address.trim()));

/** "071 555 27 60", "03/2019 – 08/2021" */
const NUMBERS = /[+(]?\d[\d ()/–-]{6,40}/g;
const BETWEEN_DIGITS = /(?<=[\d)–-]) (?=[\d(–-])/g;
const FEWEST_DIGITS = 7;

/** A telephone number that a narrow column breaks in two is dialled wrongly. */
export const withNumbersWhole = (html: string): string =>
  html.replace(/>([^<>]+)(?=<)/g, (_, text: string) => {
    const whole = (numbers: string) =>
      numbers.replace(/\D/g, "").length < FEWEST_DIGITS ? numbers : numbers.replace(BETWEEN_DIGITS, "\u00a0");
    return `>${text.replace(NUMBERS, whole)}`;
  });

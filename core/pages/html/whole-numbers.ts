/** "071 555 27 60", "03/2019 – 08/2021" */
const NUMBER = /[+(]?\d[\d()/]*(?: [–-] | )(?:[\d()–-][\d()/–-]*(?: [–-] | )?){0,5}\d/g;
const FEWEST_DIGITS = 7;

/** A telephone number that a narrow column breaks in two is dialled wrongly. */
export const withNumbersWhole = (html: string): string =>
  html.replace(/>([^<>]+)(?=<)/g, (_, text: string) => {
    const whole = (number: string) =>
      number.replace(/\D/g, "").length < FEWEST_DIGITS ? number : number.replaceAll(" ", "\u00a0");
    return `>${text.replace(NUMBER, whole)}`;
  });

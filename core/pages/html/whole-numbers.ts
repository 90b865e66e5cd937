/** "071 555 27 60", "03/2019 – 08/2021" */
const NUMBER = /[+(]?\d[\d ()/–-]{7,22}\d/g;

/** A telephone number that a narrow column breaks in two is dialled wrongly. */
export const withNumbersWhole = (html: string): string =>
  html.replace(
    />([^<>]+)(?=<)/g,
    (_, text: string) =>
      `>${text.replace(NUMBER, (number) => (number.includes(" ") ? `<span class="rt-whole">${number}</span>` : number))}`,
  );

// "Coach & Bus Drivers", "Pflegefachkräfte": whoever looks for several calls the post in the plural, and one person applies.
import { isJobTitle } from "../../trades/titles";

const SEVERAL =
  /(?<=\p{L}{3}(?:er|or|ist|ant|ent|ian)|(?<!\p{L})(?:chef|cook|nurse|lifeguard|clerk|carer|guard|hand|aide|apprentice|associate|representative|operative))s$/iu;
/** "Head of Careers", "Support for Carers" */
const IS_OF_OTHERS = /(?<!\p{L})(?:of|for|to|with)(?!\p{L})/iu;
const BESIDE = /(?= [-–—|(]|, )/;

/** "Examinierte Pflegefachkräfte", but neither "Leitung Pflegefachkräfte" nor "Köchinnen und Köche" */
const GERMAN_POST = /^(?:\p{L}+e )*[\p{L}-]+(?![\p{L}/-]| (?:und|oder|&|\/) )/u;
const GERMAN: [several: RegExp, one: string][] = [
  [/kräfte(?!\p{L})/u, "kraft"],
  [/(?<=\p{Ll})hilfen(?!\p{L})/u, "hilfe"],
  [/(?<=\p{Ll}(?:er|or|ist|ant|ent|eur))innen(?!\p{L})/u, "in"],
  [/^Aushilfen(?!\p{L})/u, "Aushilfe"],
  [/^Köche(?!\p{L})/u, "Koch"],
];

export function asOnePost(title: string): string {
  const [post = "", ...others] = title.split(BESIDE);
  const one = IS_OF_OTHERS.test(post) ? post : post.replace(SEVERAL, "");
  if (one !== post && isJobTitle(one)) return [one, ...others].join("");
  return title.replace(GERMAN_POST, (several) =>
    GERMAN.reduce((text, [form, single]) => text.replace(form, single), several),
  );
}

// "Pflegefachfrau / Pflegefachmann": an advert names both, a résumé and a letter only one.

const PAIR = /(?<![\p{L}-])(\p{Lu}[\p{L}-]{2,})(?: ?\/ ?| oder | und | bzw\. )(?:eine[nrs]? )?(\p{Lu}[\p{L}-]{2,})/gu;
const HERS = /(?:frau|in)$/;
const WOMAN =
  /(?<!\p{L})\p{L}{2,}(?:frau|[eou]rin|istin|[lg]ogin|ärztin|köchin|[ae]ntin|eutin|ektin|wirtin|wältin|gehilfin|gra(?:f|ph)in)(?!\p{L})/u;

const root = (word: string) =>
  word
    .toLowerCase()
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/(?:frau|mann|in|e|(?<=[eo]r)s)$/, "");

/** "eines Kanzleileiters" */
const inNominative = (word: string) => word.replace(/(?<=\p{Ll}[eo]r)s$/u, "");

/** Each pair becomes the form that the person uses for herself; the first one where no résumé tells. */
export const inOneForm = (advert: string, resume: string): string =>
  advert.replace(PAIR, (both, ...pair: string[]) => {
    const [first = "", second = ""] = pair.slice(0, 2).map(inNominative);
    const [isHers, isHersToo] = [first, second].map((word) => HERS.test(word));
    if (root(first) !== root(second) || isHers === isHersToo) return both;
    const used = [first, second].find((word) => new RegExp(`(?<!\\p{L})${word}(?!\\p{L})`, "u").test(resume));
    if (used || !resume) return used ?? first;
    return WOMAN.test(resume) === isHers ? first : second;
  });

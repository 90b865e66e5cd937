import { atsNorm } from "./plain";

/** Common spellings of one term. */
// biome-ignore format: one row a term
export const ATS_VARIANTS = [
  ["javascript", "js"],
  ["typescript", "ts"],
  ["kubernetes", "k8s"],
  ["node.js", "nodejs", "node"],
  ["react", "react.js", "reactjs"],
  ["vue", "vue.js", "vuejs"],
  ["next.js", "nextjs"],
  ["postgresql", "postgres"],
  ["machine learning", "ml"],
  ["artificial intelligence", "ai"],
  ["user experience", "ux"],
  ["user interface", "ui"],
  ["continuous integration", "ci"],
  ["ci/cd", "cicd", "ci cd"],
  ["amazon web services", "aws"],
  ["google cloud", "gcp", "google cloud platform"],
  ["microsoft azure", "azure"],
  ["search engine optimization", "seo"],
  ["customer relationship management", "crm"],
  ["key performance indicators", "kpi", "kpis"],
  ["project management", "projektmanagement"],
  ["product management", "produktmanagement"],
  ["business intelligence", "bi"],
  ["natural language processing", "nlp"],
  ["large language models", "llm", "llms"],
  ["c#", "csharp"],
  ["c++", "cpp"],
  ["microsoft excel", "excel", "ms excel"],
  ["powerpoint", "ms powerpoint"],
  ["sap s/4hana", "s/4hana", "s4hana"],
  ["scrum master", "scrum"],
];

/** Words that describe an activity or a kind of thing; a term is known by its other words. */
// biome-ignore format: a list to read
export const ATS_GENERIC = [
  "management", "manage", "managing", "experience", "skills", "skill", "knowledge", "development", "design",
  "delivery", "practices", "practice", "principles", "methods", "methodologies", "methodology", "tools", "tool",
  "systems", "system", "solutions", "strong", "excellent", "advanced", "basic", "working", "proven", "understanding",
  "ability", "abilities", "familiarity", "expertise", "hands-on", "proficiency",
  "and", "or", "of", "the", "in", "with", "for", "to", "a", "an",
  "kenntnisse", "erfahrung", "und", "mit", "im", "der", "die", "das",
];

// Anchored at the end, so the leftmost match is the longest ending.
const ENDINGS = /(?:ments|ships|ment|ings|ship|ions|ing|ion|ers|ies|er|ed|es|s)$/;
const SHORTEST_STEMMED = 5;
const GENERIC = new Set(ATS_GENERIC);

interface FoundTerms {
  matched: string[];
  partial: string[];
  missing: string[];
  /** 0 to 100, a partial term counting half; null without terms. */
  coverage: number | null;
}

/** How a text holds a term: as it is, only its telling words, or not. */
type TermPresence = "matched" | "partial" | "missing";

/** Makes a text ready to be asked for many terms. */
export function termFinder(text: string): (term: string) => TermPresence {
  const haystack = haystackOf(text);
  const stems = new Set(atsTokens(text).map(atsStem));
  return (term) => presenceOf(atsNorm(term), haystack, stems);
}

/** Which of a job's terms a résumé contains, in the caller's wording and order. */
export function atsFindTerms(text: string, terms: readonly string[]): FoundTerms {
  const presenceIn = termFinder(text);
  const found = { matched: [] as string[], partial: [] as string[], missing: [] as string[] };
  const seen = new Set([""]);
  for (const term of terms) {
    const wanted = atsNorm(term);
    if (seen.has(wanted)) continue;
    seen.add(wanted);
    found[presenceIn(wanted)].push(term.trim());
  }
  const total = seen.size - 1;
  const points = found.matched.length + found.partial.length / 2;
  return { ...found, coverage: total ? Math.round((points / total) * 100) : null };
}

/** Tells whether a text has a term in these very words, or as people commonly spell it. */
export function wordsStandingIn(text: string): (term: string) => boolean {
  const haystack = haystackOf(text);
  return (term) => formsOf(atsNorm(term)).some((form) => standsIn(haystack, form));
}

const haystackOf = (text: string) => atsNorm(text).replace(/[()[\]{}"“”„'‘’,;:!?]/g, " ");

function presenceOf(term: string, haystack: string, stems: ReadonlySet<string>): TermPresence {
  if (formsOf(term).some((form) => standsIn(haystack, form))) return "matched";
  const tokens = atsTokens(term);
  const content = tokens.filter((token) => !GENERIC.has(token));
  const telling = content.length > 1 || (content[0]?.length ?? 0) >= SHORTEST_STEMMED;
  if (!telling || !content.every((word) => stems.has(atsStem(word)))) return "missing";
  return tokens.length === 1 ? "matched" : "partial";
}

function formsOf(term: string): string[] {
  const spellings = ATS_VARIANTS.find((group) => group.includes(term)) ?? [term];
  return spellings
    .flatMap((spelling) => [
      spelling,
      spelling.replace(/[.-]/g, ""),
      spelling.replace(/[.-]/g, " "),
      /[a-z]$/.test(spelling) && spelling.length > 3 ? `${spelling}s` : "",
    ])
    .filter((form) => form.trim());
}

const PART_OF_WORD = /[\p{L}\p{N}+#]/u;

/** Whether the form occurs as a word of its own. */
function standsIn(haystack: string, form: string): boolean {
  for (let at = haystack.indexOf(form); at >= 0; at = haystack.indexOf(form, at + 1)) {
    const before = haystack[at - 1] ?? "";
    const after = haystack[at + form.length] ?? "";
    if (!PART_OF_WORD.test(before) && !PART_OF_WORD.test(after)) return true;
  }
  return false;
}

export function atsTokens(text: string): string[] {
  return atsNorm(text).match(/[\p{L}\p{N}+#]+/gu) ?? [];
}

/** Twice, so that "leadership", "leaders" and "leader" all come down to "lead". */
export function atsStem(word: string): string {
  return stemOnce(stemOnce(word.toLowerCase()));
}

function stemOnce(word: string): string {
  return word.length < SHORTEST_STEMMED ? word : word.replace(ENDINGS, "") || word;
}

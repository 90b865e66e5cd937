// The lines of an advert, with what each is said to hold.
import { isPlace } from "../../reading/place";
import { headingWithoutCapitals, withoutCapitals } from "../../reading/words/capitals";
import { isEmployer } from "../../reading/words/organisations";
import { MONTH_NUMBERS } from "../../text/calendar";
import { emailIn, phoneIn } from "../../text/contact";
import { titleEvidence } from "../../trades/titles";
import { LONGEST_NAME, partsOfAdvert, runsOn, SUBJECT } from "./body";
import { labelsOf, listOf, oneOf } from "./patterns/all";

export interface AdvertLine {
  text: string;
  /** What it is said to hold by the words before its colon, or by the line above. */
  label: "title" | "employer" | "place" | null;
  /** A line of a text that runs on, rather than a heading, a name or a point. */
  isSentence: boolean;
  isPoint: boolean;
  /** It belongs to a way of reaching somebody. */
  isContact: boolean;
}

const PICTURE_LABELS: [AdvertLine["label"], RegExp][] = [
  ["place", /^(?:📍|🌍|🌎|🌏|🗺|📌)\s*/u],
  ["employer", /^(?:🏢|🏭|🏥|🏨|🏫)\s*/u],
  ["title", /^(?:💼|👔|🧑‍💼|👩‍💼|👨‍💼)\s*/u],
];
const LINES_WITH_PICTURES = 6;
const TAKES_ON = new RegExp(`^${oneOf("beforeTitle")}(?![\\p{Ll}])`, "iu");
/** "🔸 Cook …" above "🔸 Clean …": the same picture before one line after the other. */
const PICTURE = /^\p{Extended_Pictographic}(?=\s?\S)/u;
const POINT = /^(?:[-–—•▪■●*·◦✓✔✅➤►▶>→]|\[.?\]|\d{1,2}[.)])\s*(?=\S)/u;
const MARKUP = /^#{1,6}\s+|\*\*|__/g;
const WEB_ADDRESS = /(?:https?:\/\/|www\.)\S+/g;

const LABELS = (["title", "employer", "place"] as const).map(
  (kind) =>
    [kind, new RegExp(`^${labelsOf(kind)}(?:\\s?\\([^)]{1,12}\\))?\\s*(?::|：|\\||\\t|\\s[-–]\\s)\\s*`, "iu")] as const,
);
/** "ตำแหน่ง ครูฟิสิกส์": Thai needs no colon there, but "ตำแหน่งนี้ …" tells of it. */
const THAI_POST =
  /^ตำแหน่ง(?:งาน|ที่(?:เปิด)?รับ(?:สมัคร)?)? ?(?!นี้|ว่าง|ละ|ที่|ทั้ง|งาน|อื่น|ดังกล่าว|หลาย|ประจำ)(?=[\u0e00-\u0e7f\p{Lu}])/u;
/** "สถานที่ปฏิบัติงาน ต.หนองบัว", "หน่วยงาน โรงพยาบาลสายหมอก" */
const THAI_LABELS = [
  ["place", /^(?:(?:สถานที่|พื้นที่|จังหวัด|ที่)(?:ที่)?(?:ปฏิบัติงาน|ทำงาน)|ที่ตั้ง|พิกัด) (?=\S)/],
  ["employer", /^(?:ชื่อ(?:บริษัท|หน่วยงาน|สถานประกอบการ)|หน่วยงาน|สถานประกอบการ|นายจ้าง) (?=\S)/],
] as const;
const LONE_LABELS = (["title", "employer", "place"] as const).map(
  (kind) => [kind, new RegExp(`^${labelsOf(kind)}\\s*[:：]?$`, "iu")] as const,
);

/** "สถานที่" names what follows, and nobody. */
export const isLabel = (text: string): boolean => LONE_LABELS.some(([, pattern]) => pattern.test(text));

/** "Stellenausschreibung Nr. 12/2026", "Vacancy notice" */
const NOTICE = new RegExp(`^${oneOf("notices")}(?:,? (?:(?:nr|no)\\.? ?)?[\\d/. –-]+)?[!:]*$`, "iu");
/** "Stadt Alfeld – Der Magistrat", "Der Magistrat der Stadt Alfeld", "Der Magistrat" */
const OFFICE = new RegExp(
  `(?:^|\\s*[–—|,-]\\s+)${oneOf("offices")}$|^${oneOf("offices")} (?:de[rs]|of(?: the)?) (?=\\p{Lu})`,
  "iu",
);
const LINES_OF_HEAD = 6;

/** "Posted 14 December" */
const PAGE_WORDS = new Set([...listOf("pageWords"), ...MONTH_NUMBERS.keys()]);
const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\p{M}][\p{L}\p{M}-]*/gu) ?? [];

/** "Save", "3 days ago", "Similar jobs" */
export const isOfThePage = (text: string): boolean =>
  PAGE_WORDS.has(text.toLowerCase()) || wordsOf(text).every((word) => PAGE_WORDS.has(word));

/** "Home > Jobs > Nurse": how somebody came to the page. The advert below names its job again. */
const WAY_TO_PAGE = new RegExp(`^(?:${oneOf("homes")}\\s*[>›»]|${oneOf("homes")}\\s+[/|]\\s.*\\s[/|]\\s)`, "iu");
const STEP = /\s[>›»]\s/g;
/** "Farming, Animals & Conservation > Fishing": where a board files the job. "Melbourne > Northern Suburbs" is a place. */
const CATEGORIES = /^(\p{Lu}[^>›».:!?\d]*) [>›»] \p{Lu}[^.:!?\d]*$/u;
const isCategories = (line: string) => {
  const [, first = ""] = CATEGORIES.exec(line) ?? [];
  return first !== "" && !isPlace(first);
};
const isWayToPage = (line: string) => WAY_TO_PAGE.test(line) || (line.match(STEP)?.length ?? 0) > 1;

/** No sentence ends so: "we are looking for a", "suchen wir einen engagierten". */
const ENDS_OPEN = new RegExp(
  `(?:^|\\s)(?:${oneOf("links")}|(?<=\\s)\\p{Ll}+(?:e|en|er|es|em)(?:[/:*_]\\p{Ll}{1,2})?),?$`,
  "u",
);

/** "Für unsere Werkstatt suchen wir ab Mai einen": the post stands below, in a line of its own. */
const LEADS_TO_TITLE = new RegExp(`(?<!\\p{L})${oneOf("beforeTitle")}(?!\\p{L})`, "iu");

/** "Die Musikschule sucht auf den Sommer" above "eine Lehrperson für Querflöte" */
const SOMEBODY = /^eine?(?:[/(*:]?[nr]\)?)? (?=\p{Lu})/u;

const TOWN_AND_FORM = /^(\p{Lu}[\p{L}-]+) (?:e\. ?V\.|e\. ?G\.|g?GmbH|AG|KG|Ltd\.?|Inc\.?)$/u;
/** "Lernwege" on one line, "Jena e.V." on the next: no firm is called by its town alone. */
const isEndOfName = (line: string) => isPlace(TOWN_AND_FORM.exec(line)?.[1] ?? "");

/** What is cut at the edge of a window or of a mail is one sentence all the same. */
function isCutBefore(line: string, next: string): boolean {
  if (line && isEndOfName(next)) return true;
  if (!next || POINT.test(next) || /[.!?:;]$/.test(line) || !runsOn(line)) return false;
  return /^\p{Ll}/u.test(next) || ENDS_OPEN.test(line);
}

/** "Koch mit Freude am Ausbilden und Verantwortung für die Lernenden, 80–100 %" */
const ENDS_WITH_WORKLOAD = /^[^.!?]+\d ?%$/;

/** "Vet nurse, 3 days a week, Leeds" heads an advert: each part by itself is short, and no full stop ends them. */
const opensAsText = (text: string) =>
  runsOn(text) &&
  !(ENDS_WITH_WORKLOAD.test(text) && !LEADS_TO_TITLE.test(text)) &&
  (text.length > LONGEST_NAME || /[.!?]/.test(text) || text.split(/, | [-–—|·] /).some(runsOn));

const isShouted = (line: string) => line === line.toUpperCase() && (line.match(/\p{Lu}{4}/gu)?.length ?? 0) > 1;

const BETWEEN_NAMES = /(?<= )(?:of|and|the|for|in|at|with|und|für|der|die|mit|im)(?= )/gi;

/** "CNC" keeps its capitals, these do not. */
const SHORTENED = /^(?:LTD|PTY|ST|DR|MRS?|STR)(?!\p{L})/u;

/** A poster's capitals as people write elsewhere. Words with figures are codes. */
function spokenPlainly(line: string): string {
  if (!isShouted(line)) return line;
  if (line.length > LONGEST_NAME)
    return withoutCapitals(line)
      .toLowerCase()
      .replace(/(?<=^|[.!?] )\p{Ll}/gu, (letter) => letter.toUpperCase());
  return line
    .split(" ")
    .map((word) => (/\d/.test(word) ? word : (SHORTENED.test(word) ? withoutCapitals : headingWithoutCapitals)(word)))
    .join(" ")
    .replace(BETWEEN_NAMES, (word) => word.toLowerCase())
    .replace(/(?<=\p{Ll}[/:*_]-?)In(?!\p{L})/gu, "in");
}

/** "Alder Supermarkets – Store 114", "Alder Filiale 12", "Alder Pharmacy #0482": who counts their houses employs. */
const NUMBERED_HOUSE =
  /^(\p{Lu}[^,–|:#\d]{2,50}?)(?:,| [–-])? ((?:store|branch|restaurant|shop|depot|filiale|markt|standort|สาขา)(?: (?:no|nr)\.?)? ?#?\d+|#\d+)(?!\p{L})/iu;

function withNumberApart(text: string, next: string): string {
  const [, name = "", house] = NUMBERED_HOUSE.exec(text) ?? [];
  // "Trolley Collector – Store 114"
  const isPost = titleEvidence(name) >= 0.5 || (/(?:er|or|ant|ist|hand)$/.test(name) && titleEvidence(next) < 0.5);
  // "Job posting #2026"
  const isName = name && (isEmployer(name) || !(isPost || isEmployer(next) || house?.startsWith("#")));
  return isName ? `${name} – ${house}${text.slice(NUMBERED_HOUSE.exec(text)?.[0].length)}` : "";
}

export function linesOfAdvert(advert: string): AdvertLine[] {
  const written = partsOfAdvert(advert)
    .body.split("\n")
    .map((line) => spokenPlainly(line.replace(MARKUP, "")));
  const lines: AdvertLine[] = [];
  let label: AdvertLine["label"] = null;
  let leads = false;
  for (let at = 0; at < written.length; at++) {
    let text = written[at] ?? "";
    if (lines.length < LINES_OF_HEAD) text = text.replace(OFFICE, "");
    if (!text || isWayToPage(text) || (lines.length && isCategories(text)) || NOTICE.test(text)) continue;
    const alone = LONE_LABELS.find(([, pattern]) => pattern.test(text));
    if (alone) {
      [label] = alone;
      continue;
    }
    while (isCutBefore(text, written[at + 1] ?? "")) text += ` ${written[++at]}`;
    const isContact = emailIn(text) !== null || phoneIn(text) !== null;
    const [picture = ""] = PICTURE.exec(text) ?? [];
    const isInRow = picture !== "" && [at - 1, at + 1].some((beside) => written[beside]?.startsWith(picture));
    const isPoint = isInRow || POINT.test(text);
    text = text.replace(isInRow ? PICTURE : POINT, "").trim();
    for (const [kind, picture] of PICTURE_LABELS) {
      // Further down it only adorns a list.
      if (!picture.test(text) || lines.length > LINES_WITH_PICTURES) continue;
      text = text.replace(picture, "");
      // "📌 Hiring a nurse" is pinned up.
      label = kind === "place" && TAKES_ON.test(text) ? "title" : kind;
    }
    text = text.replace(PICTURE, "").trim();
    const labelled = [...LABELS, ...(runsOn(text) ? [] : THAI_LABELS)].find(([, pattern]) => pattern.test(text));
    if (labelled) {
      label = labelled[0];
      text = text.replace(labelled[1], "");
    } else if (!isPoint && !runsOn(text) && THAI_POST.test(text)) {
      label = "title";
      text = text.replace(THAI_POST, "");
    } else if (SUBJECT.test(text)) {
      label = "title";
      text = text.replace(SUBJECT, "");
    }
    const house = !label && lines.length < LINES_OF_HEAD ? withNumberApart(text, written[at + 1] ?? "") : "";
    if (house) [text, label] = [house, "employer"];
    text = text.replace(WEB_ADDRESS, "").trim();
    if (!label && leads && SOMEBODY.test(text) && !runsOn(text.replace(SOMEBODY, ""))) {
      label = "title";
      text = text.replace(SOMEBODY, "");
    }
    leads = !isPoint && LEADS_TO_TITLE.test(text) && !/[.!?]$/.test(text);
    // "Nurse (12 month fixed term)"
    const bare = text.replace(/ \([^()]{1,40}\)$/, "");
    if (text && !isOfThePage(text))
      lines.push({ text, label, isSentence: lines.length ? runsOn(bare) : opensAsText(bare), isPoint, isContact });
    label = leads && ENDS_OPEN.test(text) ? "title" : null;
  }
  return lines;
}

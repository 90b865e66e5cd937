// What an advert expressly wants to read in the letter, item by item, in its own words.

/** Said of the letter, and of nobody's duties: "include", "mention" and "state" stand in both. */
const ABOUT_LETTER =
  /letter|\d[- ]words?\b|\bCVs?\b|r[eé]sum[eé]|\bappl(?:y|ications?)\b|anschreiben|motivationsschreiben|bewerbung|bewirb|lebenslauf|zeilen|สมัคร|เรซูเม่|ประวัติ|จดหมาย/i;
const LONGEST_ITEM = 140;
const MOST_ITEMS = 6;

interface Telling {
  /** Before what is to be told. */
  verbs: RegExp;
  /** An item begins so; all else goes on with the one before it. */
  opening: RegExp;
  joint: RegExp;
}

/** Whatever it is. */
const ANYTHING = /^./u;

const TELLING: readonly Telling[] = [
  {
    verbs:
      /(?<!\p{L})(?:(?:tell(?:ing)?|write to|let) (?:us|me)(?: know)?|includ(?:e|ing)|mention(?:ing)?|stat(?:e|ing)|giv(?:e|ing)|indicat(?:e|ing)|specify(?:ing)?|say(?:ing)?|name|cover(?:ing)?|explain(?:ing)?|describ(?:e|ing)|answer to)(?: (?:too|also))?(?: in [\w ]{3,25}(?=,| (?:why|how|about|when|what)))?[,:]? /giu,
    opening:
      /^(?:about (?!you(?:r|rself)?(?!\p{L}))|why|how|when|what|which|whether|your (?!self)|the (?:earliest|best|worst|last|first|most|posting|job|reference)|(?:current|present|expected|desired|notice|salary|pay|hourly|earliest|available|willingness)(?!\p{L})|(?:one|two|three|an?) (?:\p{L}+ )?(?:examples?|projects?|cases?|situations?)(?!\p{L}))/iu,
    joint: /\s*(?:\(\d\)|;|,? and(?= |$)|,)\s*/i,
  },
  {
    verbs: /(?<!\p{L})(?:lines|words|paragraph|sentences?|note) (?:on|about) /giu,
    opening: /^(?!you(?:rself)?(?!\p{L}))/iu,
    joint: /;/,
  },
  {
    verbs:
      /(?<!\p{L})(?:(?:schreib|erzähl|schilder|sag|nenn|verrat|teil)\p{Ll}{0,3} (?:Sie )?(?:uns |mir )?(?:(?:dazu|auch|bitte|kurz|gleich|noch|direkt|vorab|im Anschreiben|in Ihrem Anschreiben|in (?:\p{L}+,? ){1,3}(?:Sätzen|Worten|Zeilen))(?= |,) ?)*,?|(?:unter|mit) Angabe(?: von)?|(?:send|schick)\p{Ll}* (?:\p{L}+ ){0,4}mit) ?/giu,
    opening:
      /^(?:ab wann|wann|warum|wieso|weshalb|wie|was|welche[mnrs]?|ob|(?:(?:Ihre|deine|die|den|des|der)[mnrs]? )?(?:(?:frühe?st\p{Ll}*|möglich\p{Ll}*|gewünscht\p{Ll}*) )?(?:Gehalt|Lohn|Eintritt|Start|Beginn|Kündigungs|Verfügbar)\p{Ll}*)(?!\p{L})/iu,
    joint: /\s*(?:;|,? (?:und|sowie)(?= |$)|,)\s*/i,
  },
  { verbs: /(?:เล่าให้(?:เรา)?ฟัง|บอกเรา)(?:ว่า|ถึง|เรื่อง)? ?/gu, opening: ANYTHING, joint: /;/ },
  {
    verbs: /(?:ระบุ|แจ้ง|บอก|ว่า|และ)(?=ทำไม|วันที่|เงินเดือน)/gu,
    opening: /^(?:ทำไม|วันที่(?:พร้อม|สามารถ)?เริ่ม|เงินเดือน)/u,
    joint: /\s*และ\s*/,
  },
];

const OPENINGS = TELLING.map(({ opening }) => opening).filter((opening) => opening !== ANYTHING);

const SENTENCE_END = /[!?\n”"]|(?<!\d)\.(?= |$)|\.(?= \p{Lu})/u;
/** What is enclosed, and what the head of the letter names anyway. */
const NOT_TOLD =
  /(?<!\p{L})(?:CV|r[eé]sum[eé]|letters?|references|referees|certificates?|copy|copies|contact details|phone|address|full name)(?!\p{L})|^(?:the |your )?(?:posting|job|reference|vacancy) (?:number|code|id|title)/iu;

/** "your current and expected salary" */
const HALF = /(?:current|present|expected|desired)$/i;

/** "… and enclose your certificates", "… and state your notice period": another thing begins. */
const SENDS =
  /^(?:please )?(?:state|tell|mention|describe|explain|indicate|nenn|schreib|erzähl|enclose|attach|send|e-?mail|mail|quote|upload|combine|bring|füge|lege|sende|schicke)/i;

/** "… to Bev Stanniland, jobs@…", "… an Frau Kolb": it says whom to send it to, and nothing of what to tell. */
const TO_WHOM =
  /\s?(?:(?:to|at|an(?= (?:Frau|Herrn?|\p{Lu}\p{Ll}+ \p{Lu}|\S+@))|bei|ไปที่|ได้ที่|มาที่|(?<!ไหน|อะไร|ใด)ที่|ถึง) ?(?=\p{Lu}|\S+@|คุณ)|\S+@|(?<=\s)(?:พร้อม|หรือ|ถาม|ภายใน)).*$/u;

function itemsIn(told: string, { opening, joint }: Telling): string[] {
  const separator = new RegExp(`(${joint.source})`, joint.flags);
  const items: string[] = [];
  // Every second piece is what joins the two beside it.
  const pieces = told.split(separator);
  for (let at = 0; at < pieces.length; at += 2) {
    const piece = pieces[at]?.trim() ?? "";
    if (!piece) continue;
    if (SENDS.test(piece)) break;
    if (opening.test(piece) && !HALF.test(items.at(-1) ?? "")) items.push(piece);
    else if (!items.length) return [];
    else items.push(`${items.pop()}${pieces[at - 1]}${piece}`);
  }
  return items;
}

const POINT = /^\s*(?:\d[.)]|[-–•*→])\s+/;
/** "Please answer these questions", "ช่วยตอบ 3 ข้อนี้": all that stands below is to be told. */
const ASKS_ALL =
  /(?:^|[.!,] |please |and )(?:answer|tell us|let us know)(?!\p{L}).*(?:questions?|following|these|:\s*$)|(?:^|[.!,] |bitte |und )(?:beantworte|verrate?|schreib|sag|teil)\p{Ll}* (?:Sie )?.*(?:fragen|folgende\p{L}*|:\s*$)|(?:ตอบ|บอก|เล่า|แจ้ง).*(?:ข้อ|คำถาม|ต่อไปนี้)/iu;

/** The points below "a letter covering these three:", where one of them begins like something to tell. */
function listedBelow(lines: readonly string[], at: number): string[] {
  const line = lines[at] ?? "";
  const asksAll = !POINT.test(line) && ASKS_ALL.test(line);
  if (!asksAll && !(line.trimEnd().endsWith(":") && ABOUT_LETTER.test(line))) return [];
  const below = lines.slice(at + 1);
  const end = below.findIndex((one) => !POINT.test(one));
  const points = below.slice(0, end < 0 ? below.length : end).map((point) => point.replace(POINT, "").trim());
  return asksAll || points.some((point) => OPENINGS.some((opening) => opening.test(point))) ? points : [];
}

/** "unter Angabe des möglichen Eintrittstermins" */
const IN_GENITIVE = /^(?:des|Ihres) (?:\p{Ll}+en )?(\p{Lu}\p{Ll}+?)e?s$/u;

/** "your desired hourly rate", "how you would deal with …": nothing of it is a demand on the person. */
export function askedOfLetter(advert: string): string[] {
  const lines = advert.split("\n");
  const asked = lines.flatMap((line, at) => [
    ...listedBelow(lines, at),
    ...TELLING.flatMap((telling) =>
      [...line.matchAll(telling.verbs)].flatMap(({ 0: verb, index }) => {
        if (!/(?<!\p{L})(?:us|me|uns|mir)(?!\p{L})|^(?:เล่า|บอกเรา)/iu.test(verb) && !ABOUT_LETTER.test(line)) return [];
        const [told = ""] = line.slice(index + verb.length).split(SENTENCE_END);
        return itemsIn(
          told
            .replace(/ \((?!\d\))[^()]*\)/g, "")
            .replace(TO_WHOM, "")
            .replace(/[:,]$/, ""),
          telling,
        );
      }),
    ),
  ]);
  return [...new Set(asked.map((item) => item.replace(IN_GENITIVE, "$1")))]
    .filter((item) => item.length <= LONGEST_ITEM && !NOT_TOLD.test(item) && !/[<>{}`@]|https?:/.test(item))
    .slice(0, MOST_ITEMS);
}

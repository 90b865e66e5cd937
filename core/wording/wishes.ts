// The free instructions that rules can follow. One is taken only when every word of it is understood.

import { literally } from "../resume/marked-words";
import { singleSpaced } from "../text/spacing";
import { asVerbPhrase } from "./english/verb-phrase";
import type { Operation } from "./operations";
import { anyOf, inCaseOf, type Rule, type Swap, signSwaps, swaps } from "./rule";

type Wish = { operation: Operation } | { rule: Rule };

const COURTESY = new RegExp(
  `(?<!\\p{L})${anyOf(`please can could you make it this that the line text sentence words a bit little much more sound
    be use put write in into to bitte mach mache machen sie es das den die zeile satz etwas viel formulieren formuliere
    schreiben`)}(?!\\p{L})|ช่วย|โปรด|ทำให้|เขียนให้|ให้|หน่อย|กว่านี้|ลง|ขึ้น|[.,!?]`,
  "giu",
);

const inTense = (form: "past" | "base"): Rule => ({
  kind: "wish",
  apply(sentence) {
    const phrase = asVerbPhrase(sentence, form);
    return phrase ? inCaseOf(sentence, phrase) + (sentence.endsWith(".") ? "." : "") : sentence;
  },
});

const WISHES: [words: RegExp, wish: Wish][] = [
  [
    /^(?:short(?:er|en)?|concise|brief(?:er)?|tight(?:er|en)|trim|kürze[nr]?|knapper|สั้น|กระชับ)$/,
    { operation: "shorter" },
  ],
  [
    /^(?:stronger|active(?: voice| verbs?)?|action verbs?|punchier|confident|impactful|stärker|aktiver|หนักแน่น)$/,
    { operation: "stronger" },
  ],
  [
    /^(?:plain(?:er)?|simple[r]?|simplify|clear(?:er)?|(?:no|less|remove) jargon|einfacher|klarer|verständlicher|(?:เข้าใจ|อ่าน)?ง่าย)$/,
    { operation: "plainer" },
  ],
  [
    /^(?:(?:fix|correct|check)(?: (?:typos?|spelling|grammar|and|mistakes|errors))*|proofread|(?:(?:tipp)?fehler |rechtschreibung |grammatik )?korrigieren?|แก้คำผิด)$/,
    { operation: "fix" },
  ],
  [
    /^(?:rewrite|rephrase|reword|improve|better|professional|polish|umformulieren|verbessern?|besser|professioneller|เขียนใหม่)$/,
    { operation: "rewrite" },
  ],
  [/^(?:past(?: tense)?|vergangenheit)$/, { rule: inTense("past") }],
  [/^(?:present(?: tense)?|gegenwart|präsens)$/, { rule: inTense("base") }],
  [
    /^(?:remove|no|without) (?:full stop|period)$|^ohne punkt$/,
    { rule: signSwaps("wish", [["(?<!\\.|etc)\\.$", ""]]) },
  ],
];

const QUOTED = `["“„'‘]?([^"“”„]+?)["”“'’]?`;
const REPLACING = [
  `(?:replace|swap) ${QUOTED} (?:with|by|for) ${QUOTED}`,
  `change ${QUOTED} (?:to|into) ${QUOTED}`,
  `ersetze(?:n Sie)? ${QUOTED} durch ${QUOTED}`,
  `${QUOTED} durch ${QUOTED} ersetzen`,
  `(?:remove|delete|drop|streiche|entferne) (?:the words? )?${QUOTED}`,
].map((pattern) => new RegExp(`^(?:please |bitte )?${pattern}\\.?$`, "i"));

function replacing(instruction: string, text: string): Wish | null {
  const [, words, by = ""] = REPLACING.map((pattern) => pattern.exec(instruction)).find(Boolean) ?? [];
  if (!words || !text.toLowerCase().includes(words.toLowerCase())) return null;
  const swap: Swap = [literally(words), by.replaceAll("$", () => "$$")];
  const atTheEnd = new RegExp(`,? ${swap[0]}(?=[.,;]|$)`, "u");
  if (!by && atTheEnd.test(text)) return { rule: signSwaps("wish", [[atTheEnd.source, ""]]) };
  return { rule: swaps("wish", [swap]) };
}

export function wishIn(instruction: string, text: string): Wish | null {
  const asked = singleSpaced(instruction.replace(COURTESY, " ")).toLowerCase();
  return WISHES.find(([words]) => words.test(asked))?.[1] ?? replacing(instruction.trim(), text);
}

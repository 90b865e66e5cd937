// The papers that an advert asks for and somebody holds, as their résumé has them.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { isShown } from "../../resume/sections";
import { namesPaperNotHeld } from "../../text/not-held";
import { mentionsIn } from "../../trades/skills/vocabulary";

const MOST = 2;

/** They say that something is a paper, and not which. */
const OF_ANY_PAPER =
  /(?<!\p{L})(?:certificat\p{L}*|licen[cs]\p{L}*|regist\p{L}*|qualifi\p{L}*|cards?|tickets?|training|course|valid|current|full|completed|recogni[sz]ed|level|class|zertifi\p{L}*|abgeschlossen\p{L}*|ausbildung|gültig\p{L}*|prüfung|weiterbildung|kurs|lehrgang|schein|ausweis|nachweis)(?!\p{L})|ใบ(?:อนุญาต|รับรอง|ประกอบ|ประกาศ)|ประกาศนียบัตร|วุฒิบัตร|หลักสูตร|อบรม|ผ่านการ/giu;

const wordsOf = (text: string) => tellingWordsOf(text.replace(OF_ANY_PAPER, " "));
const papersIn = (text: string) => mentionsIn(text).flatMap(({ skill }) => (skill.isPaper ? skill : []));

function papersHeld({ sections }: ResumeDoc): string[] {
  const listed = sections.filter(({ role }) => role === "certifications").filter(isShown);
  const texts = listed.flatMap((section) =>
    section.type === "table"
      ? []
      : section.items.flatMap((item) => {
          if (typeof item === "string") return item;
          if ("lines" in item) return [item.title, item.org, item.dates].filter(Boolean).join(", ");
          return [item.label, "value" in item ? item.value : item.note].filter(Boolean).join(": ");
        }),
  );
  return texts.filter((text) => !namesPaperNotHeld(text));
}

export function papersAsked(doc: ResumeDoc, { asks }: Posting): string[] {
  const held = papersHeld(doc).map((text) => ({ text, papers: papersIn(text), words: wordsOf(text) }));
  const found = asks.flatMap(({ text }) => {
    const [papers, words] = [papersIn(text), wordsOf(text)];
    if (!papers.length && !isPaper(text)) return [];
    const close = held.map((one) => ({
      text: one.text,
      fit: 2 * one.papers.filter((paper) => papers.includes(paper)).length + sharedWords(words, one.words).length,
    }));
    return close.filter(({ fit }) => fit > 0).toSorted((one, other) => other.fit - one.fit)[0]?.text ?? [];
  });
  return [...new Set(found)].slice(0, MOST);
}

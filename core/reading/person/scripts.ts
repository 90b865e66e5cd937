// Thai people write their name in Latin letters as well, below the Thai one. No rule spells it the way they do, but its
// words begin with the same sounds.
import { isThai } from "../../text/thai";

/** By what a name begins with in Latin letters, the Thai signs for it. */
const SOUNDS: Readonly<Record<string, string>> = {
  ...{ a: "อ", b: "บปพ", c: "จฉชฌ", d: "ดฎทธฐต", e: "อ", f: "ฝฟ", g: "กค", h: "หฮ", i: "อ", j: "จช", k: "กขคฆ" },
  ...{ l: "ลฬร", m: "ม", n: "ณนง", o: "อ", p: "ปผพภบ", r: "รฤล", s: "สศษซท", t: "ตทธถฐฏฑฒ", u: "อ", v: "ว", w: "ว" },
  ...{ y: "ยญอ" },
};
const TITLE = /^(?:(?:MR|MRS|MS|MISS)\.? ?|นางสาว|น\.ส\.|นาง|นาย) ?/i;
/** Vowels that are written before the sound they follow, and a silent ห: "หน" is n. */
const BEFORE_FIRST_SOUND = /^[เแโใไ]?(?:ห(?=[งญนมยรลว]))?/;
const LATIN_NAME = /^\p{Lu}[\p{L}'’.-]+(?: \p{Lu}[\p{L}'’.-]+){1,3}$/u;

const isSameWord = (thai: string, latin: string) =>
  (SOUNDS[latin.charAt(0).toLowerCase()] ?? "").includes(thai.replace(BEFORE_FIRST_SOUND, "").charAt(0) || "-");

/** "ณัฐดนัย เพ็งสว่าง" and "Natdanai Pengsawang" */
export function isNameInOtherScript(one: string, other: string): boolean {
  const [thai = "", latin = ""] = [one, other]
    // 'Malee "Mai" Thongdee'
    .map((name) => name.replace(/ ?\([^()]*\)$| ["“][^"“”]+["”](?= )/g, "").replace(TITLE, ""))
    .sort((a, b) => Number(isThai(b)) - Number(isThai(a)));
  const [thaiWords, latinWords] = [thai.split(" "), latin.split(" ")];
  return (
    isThai(thai) &&
    thaiWords.length > 1 &&
    LATIN_NAME.test(latin) &&
    [0, -1].every((at) => isSameWord(thaiWords.at(at) ?? "", latinWords.at(at) ?? ""))
  );
}

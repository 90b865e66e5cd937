// Strong dialect in the words of a résumé: "i hob des ned gmacht" is "ich habe das nicht gemacht".
import type { LanguageCode } from "../text/language";

const listed = (words: string): ReadonlyMap<string, string> =>
  new Map(
    words
      .trim()
      .split(/\s*\|\s*/)
      .flatMap((line) => {
        const [said = "", meant = ""] = line.split(/\s*=\s*/);
        return said.split(" ").map((word): [string, string] => [word, meant]);
      }),
  );

/** These stand in no standard German. */
const SURELY = listed(`
  ned = nicht | ick = ich | hamma = haben wir | wos = was | oiß = alles | eppas = etwas | nimma = nicht mehr |
  koa koane = keine | koan = keinen | oan = einen | oana = einer | oane = eine | gwen gwesn gwest = gewesen | ghabt = gehabt |
  gmacht gmocht = gemacht | gschriem = geschrieben | glernt = gelernt | gschafft = gearbeitet | beibracht = beigebracht |
  scho = schon | wia = wie | mei = mei | guad guat = gut | freili = freilich | hoid = halt | nia = nie | heid = heute |
  amoi amol = einmal | oiwei oiweil = immer | zerscht = zuerst | glei = gleich | aloa alloa = allein |
  bissl bisserl = bisschen | dua tua = tue | duan tuan = tun | muaß muass = muss | woaß = weiß | moan = meine | moanan = meinen |
  schaun schaugn = schauen | lesn = lesen | riafan = rufen | eini = rein | foahr = fahre | kimm = komme |
  basst = passt | eahna = Ihnen | griaß = grüß | pfiat pfiad = auf Wiederhören | arbat oabat = Arbeit |
  joar = Jahre | wocha = Woche | hoiz = Holz | kuchl = Küche | kuchln = Küchen | stiagn = Treppen |
  bua = Junge | buam = Jungen | lehrbua = Lehrling | lehrbuam = Lehrlinge | dahoam = zu Hause |
  oans = eins | zwoa = zwei | viere = vier | fümf fümfe fünfe = fünf | sechse = sechs | siebme siemme = sieben | neine = neun |
  zehne = zehn | elfe = elf | zwoif zwoife = zwölf | dreißg = dreißig | vierzg = vierzig | fuchzg fuffzg fuffzig = fünfzig |
  sechzg = sechzig | siebzg = siebzig | achtzg = achtzig | neinzg = neunzig | zwanzg = zwanzig`);

/** These mean something else in standard German, and count beside one of the others. */
const BESIDE = listed(`
  i = ich | net = nicht | hob han = habe | host = hast | hot = hat | hom = haben | san = sind | wat = was | a = ein | de = die | des = das | mi = mich | di = dich | no = noch | na = nein | nix = nichts | do = da | sei = sein | wern = werden | is = ist |
  dera = der | vo = von | zua = zu | da = der | ham = haben | mia = wir`);

/** "Sechsaneinzg", "zwoarafuchzg". */
const TENS =
  /^(oan|zwoa|drei|vier|fümf|fünf|sechs|siem|sieb|acht|nein)(?:a|ra|und)(zwanzg|dreißg|vierzg|fuchzg|fuffzig|fuffzg|sechzg|siebzg|achtzg|neinzg)$/;
const ONES: Readonly<Record<string, string>> = {
  oan: "ein",
  zwoa: "zwei",
  fümf: "fünf",
  siem: "sieben",
  sieb: "sieben",
  nein: "neun",
};

function number(word: string): string | undefined {
  const [, one = "", ten = ""] = TENS.exec(word) ?? [];
  return one && `${ONES[one] ?? one}und${SURELY.get(ten)}`;
}

const WORD = /(?<![\p{L}\p{M}'’])\p{L}+/gu;
/** "Duan S' des nei." */
const POLITE = /(?<!\p{L})S['’](?=\s)/gu;
const meantBy = (word: string) => SURELY.get(word) ?? (number(word) || undefined);

const capitalisedAs = (said: string, meant: string) =>
  /^\p{Lu}/u.test(said) ? meant.charAt(0).toUpperCase() + meant.slice(1) : meant;

const wordsOf = (text: string) => (text.match(WORD) ?? []).map((word) => word.toLowerCase());
const isDialect = (text: string, language: LanguageCode) =>
  language === "de" && wordsOf(text).some((word) => meantBy(word) !== undefined);

const BEGINS = /(?:^|[.!?…])\P{L}*$/u;
const isCapital = (word: string) => /^\p{Lu}/u.test(word);

/** A word with what follows it, in standard words; undefined when it stays. */
function standardFor(word: string, before: string, behind: string): string | undefined {
  const name = word.toLowerCase();
  const isBeforeNoun = /^ \p{Lu}/u.test(behind);
  if (name === "ois") return isBeforeNoun ? "als" : "alles";
  // "Da Chef", but "da war ich"; "na, gar nicht", but "na ja".
  if ((name === "da" && !isBeforeNoun) || (name === "na" && /^,? (?:ja|gut|klar)/i.test(behind))) return undefined;
  const meant = meantBy(name) ?? BESIDE.get(name);
  // ".NET" and "Hot Dog" are names.
  return meant && isCapital(word) && !isCapital(meant) && !BEGINS.test(before) ? undefined : meant;
}

/** "คับ" is how "ครับ" is typed, and a part of "บังคับ" and "คับแคบ". */
const THAI_POLITE = /(?<!บัง)คับ(?!แคบ|แค้น|คั่ง|ขัน|ข้อง)/g;

const NORTHERN_TOO = /(?<!\p{L})an['’] all(?!\p{L})/giu;

/** What was said in standard words; all else, names above all, stays as it was said. */
export function inStandard(said: string, language: LanguageCode): string {
  if (language === "th") return said.replace(THAI_POLITE, "ครับ");
  if (language === "en") return said.replace(NORTHERN_TOO, "as well");
  if (!isDialect(said, language)) return said;
  const plain = said.replace(POLITE, "Sie");
  return plain.replace(WORD, (word, at: number) => {
    const meant = standardFor(word, plain.slice(0, at), plain.slice(at + word.length));
    return meant ? capitalisedAs(word, meant) : word;
  });
}

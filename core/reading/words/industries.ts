/** Industries and the words that tell them, in employers' names and in what people did there. */
// biome-ignore format: one row an industry
const INDUSTRIES: { name: string; words: RegExp }[] = [
  { name: "Healthcare", words: /hospital|clinic|patient|nurs(?:e|ing)|medical|health|pharma|klinik|krankenhaus|pflege|medizin|praxis für|โรงพยาบาล|พยาบาล|คลินิก|สุขภาพ/giu },
  { name: "Finance", words: /\bbank|payments?\b|fintech|investment|credit union|asset management|finanz|wertpapier|sparkasse|buchhalt|bilanz|steuer|accounting|\baudit|ธนาคาร|การเงิน|บัญชี/giu },
  { name: "Insurance", words: /insurance|underwrit|claims handling|versicherung|ประกันภัย/giu },
  { name: "Retail", words: /retail|\bstores?\b|supermarket|merchandis|e-?commerce|einzelhandel|filiale|handelskette|ค้าปลีก|ร้านค้า|สาขา/giu },
  { name: "Food and beverage", words: /\bfoods?\b|beverage|brewery|bakery|lebensmittel|getränke|bäckerei|อาหาร|เครื่องดื่ม|ขนม/giu },
  { name: "Hospitality", words: /hotel|restaurant|\bdiner\b|\bguests?\b|catering|gastronomie|gastgewerbe|โรงแรม|ร้านอาหาร/giu },
  { name: "Travel", words: /\btravel|airline|\bbookings?\b|tourism|tourismus|reiseb|ท่องเที่ยว|สายการบิน/giu },
  { name: "Logistics", words: /logistic|warehouse|freight|forklift|supply chain|shipping|\bfleet\b|logistik|spedition|lager(?:haus|ist|verwalt)|โลจิสติกส์|คลังสินค้า|ขนส่ง/giu },
  { name: "Manufacturing", words: /manufactur|factory|\bplant\b|assembly line|production line|maschinenbau|fertigung|produktion|werkzeugmaschine|โรงงาน|การผลิต/giu },
  { name: "Automotive", words: /automotive|\bcars?\b|vehicles?|automobil|fahrzeug|ยานยนต์|รถยนต์/giu },
  { name: "Construction", words: /construction|building (?:site|materials|supplies)|civil engineer|contractors?|baustelle|bauunternehm|hochbau|tiefbau|ก่อสร้าง/giu },
  { name: "Energy", words: /energy|solar|wind farm|power plant|\bgrid\b|energie|stadtwerke|photovoltaik|พลังงาน|ไฟฟ้า/giu },
  { name: "Software", words: /software|saas|\bapps?\b|cloud|developer|\bapi\b|front-?end|back-?end|softwareentwick|ซอฟต์แวร์|แอปพลิเคชัน/giu },
  { name: "Telecommunications", words: /telecom|mobile network|broadband|telekommunikation|mobilfunk|โทรคมนาคม/giu },
  { name: "Media", words: /newspaper|magazine|publish(?:er|ing)|broadcast|television|zeitung|verlag|redaktion|rundfunk|สำนักพิมพ์|โทรทัศน์|หนังสือพิมพ์/giu },
  { name: "Marketing", words: /marketing|advertis|campaigns?|social media|werbeagentur|werbung|การตลาด|โฆษณา/giu },
  { name: "Education", words: /teach(?:er|ing)|pupils?|classroom|universit|lecturer|professor|\bschools?\b|schule|unterricht|lehrkraft|lehrer|การสอน|โรงเรียน|มหาวิทยาลัย/giu },
  { name: "Public sector", words: /ministry|city council|municipal|public administration|government|behörde|verwaltung der stadt|ministerium|stadtverwaltung|ราชการ|กระทรวง/giu },
  { name: "Legal", words: /law firm|litigation|\blegal\b|contracts law|rechtsanwalt|anwaltskanzlei|กฎหมาย|ทนายความ/giu },
  { name: "Human resources", words: /recruit(?:ing|ment)|payroll|human resources|\bhr\b|onboarding|personalabteilung|personalwesen|ทรัพยากรบุคคล/giu },
  { name: "Real estate", words: /real estate|property management|letting|immobilien|hausverwaltung|อสังหาริมทรัพย์/giu },
  { name: "Non-profit", words: /non-?profit|charity|\bngo\b|fundrais|gemeinnützig|stiftung|มูลนิธิ/giu },
];

const MOST_INDUSTRIES = 3;
/** One mention may be chance; two tell a field of work. */
const FEWEST_MENTIONS = 2;

/** The industries that a text about somebody's work speaks of, most mentions first. */
export function industriesIn(text: string): string[] {
  return INDUSTRIES.map(({ name, words }) => ({ name, mentions: text.match(words)?.length ?? 0 }))
    .filter(({ mentions }) => mentions >= FEWEST_MENTIONS)
    .sort((a, b) => b.mentions - a.mentions)
    .slice(0, MOST_INDUSTRIES)
    .map(({ name }) => name);
}

/**
 * Industries and the words that tell them, in employers' names and in what people did there. Each is a word by its beginning:
 * who cares for trees ("Baumpflege") nurses nobody. What other work has too, as cars, guests and plants, tells none.
 */
// biome-ignore format: one row an industry
const WORDS: readonly { name: string; latin: string; thai: string }[] = [
  { name: "Healthcare", latin: "hospitals?\\b|clinic|patients\\b|nurs(?:es?|ing)\\b|medical|healthcare|pharma|klinik|krankenh|krankenpfleg|altenpfleg|pflege(?:heim|dienst|fach|kr[aä]ft)|patienten|medizin|arztpraxis", thai: "โรงพยาบาล|พยาบาล|คลินิก|ผู้ป่วย" },
  { name: "Finance", latin: "bank(?:s|ing)?\\b|fintech|investment|credit union|asset management|finanz|wertpapier|sparkasse|buchhalt|bilanz|steuer(?:ber|kanz|erkl|recht)|accounting|audit", thai: "ธนาคาร|การเงิน|บัญชี" },
  { name: "Insurance", latin: "insurance|underwrit|claims handling|versicherung", thai: "ประกันภัย|ประกันชีวิต" },
  { name: "Retail", latin: "retail|supermarket|merchandis|e-?commerce|shops?\\b|einzelhandel|filiale|handelskette|supermarkt", thai: "ค้าปลีก|ร้านค้า|ซูเปอร์มาร์เก็ต" },
  { name: "Food and beverage", latin: "foods?\\b|beverage|brewery|baker(?:y|ies)\\b|lebensmittel|getränke|bäckerei|brauerei", thai: "อาหาร|เครื่องดื่ม|ขนม" },
  { name: "Hospitality", latin: "hotel|restaurant|diner\\b|catering|gastronomie|gastgewerbe|gasthaus", thai: "โรงแรม|ร้านอาหาร" },
  { name: "Travel", latin: "travel agen|airline|tourism|tour operator|tourismus|reiseb|reiseveranst", thai: "ท่องเที่ยว|สายการบิน" },
  { name: "Logistics", latin: "logistic|warehous|freight|forklift|supply chain|logistik|spedition|lager(?:haus|ist|verwalt|logist)", thai: "โลจิสติกส์|คลังสินค้า|ขนส่ง" },
  { name: "Manufacturing", latin: "manufactur|factor(?:y|ies)\\b|assembly line|production line|maschinenbau|fertigung|produktion|werkzeugmaschine", thai: "โรงงาน|การผลิต|ฝ่ายผลิต" },
  { name: "Automotive", latin: "automotive|car (?:dealer|maker|factory|repair)|vehicle (?:repair|maintenance|servic|production)|automobil|autohaus|kfz|fahrzeugbau", thai: "ยานยนต์|ซ่อมรถยนต์" },
  { name: "Construction", latin: "construction|building (?:site|materials|supplies)|civil engineer|baustelle|bauunternehm|hochbau|tiefbau", thai: "ก่อสร้าง|รับเหมา" },
  { name: "Energy", latin: "renewable|energy|solar|wind farm|power plant|energie|stadtwerke|photovoltaik|kraftwerk", thai: "พลังงาน|โรงไฟฟ้า|การไฟฟ้า" },
  { name: "Software", latin: "software|saas|api\\b|front-?end|back-?end|cloud|web development", thai: "ซอฟต์แวร์|แอปพลิเคชัน" },
  { name: "Telecommunications", latin: "telecom|mobile network|broadband|telekommunikation|mobilfunk", thai: "โทรคมนาคม|เครือข่ายมือถือ" },
  { name: "Media", latin: "newspaper|magazine|publish(?:er|ing)|broadcast|television|zeitung|verlag|redaktion|rundfunk", thai: "สำนักพิมพ์|โทรทัศน์|หนังสือพิมพ์" },
  { name: "Marketing", latin: "marketing|advertis|campaigns?\\b|social media|werbeagentur|werbung", thai: "การตลาด|โฆษณา" },
  { name: "Education", latin: "teach(?:er|ing)|pupils?\\b|classroom|universit|lecturer|professor|schools?\\b|schulen?\\b|(?:grund|haupt|real|berufs|hoch)schule|schüler|unterricht|lehrkr[aä]ft|lehrer", thai: "การสอน|โรงเรียน|มหาวิทยาลัย|นักเรียน" },
  { name: "Public sector", latin: "ministry|city council|county council|municipal|public administration|government|behörde|ministerium|stadtverwaltung", thai: "ราชการ|กระทรวง|เทศบาล" },
  { name: "Legal", latin: "law firm|litigation|legal\\b|contracts law|solicitor|rechtsanw|anwaltskanzlei", thai: "กฎหมาย|ทนายความ" },
  { name: "Human resources", latin: "recruit(?:ing|ment)|payroll|human resources|hr\\b|onboarding|personalabteilung|personalwesen", thai: "ทรัพยากรบุคคล|สรรหา" },
  { name: "Real estate", latin: "real estate|property management|letting|immobilien|hausverwaltung", thai: "อสังหาริมทรัพย์|นิติบุคคลอาคารชุด" },
  { name: "Non-profit", latin: "non-?profit|charity|ngo\\b|fundrais|gemeinnützig|stiftung", thai: "มูลนิธิ|องค์กรการกุศล" },
];

/**
 * The lookbehind binds to the Latin group alone, as the last "|" splits the whole pattern. A Latin
 * word must therefore begin where no letter stands before it: "Hundeschule" does not count as
 * "schule". Thai puts no spaces between words, so its words are found anywhere, even inside longer
 * ones. The "g" flag makes match return every mention instead of the first with its groups. These
 * patterns are shared between calls, which works because match starts from the beginning each
 * time; test or exec would carry on from lastIndex.
 */
const INDUSTRIES = WORDS.map(({ name, latin, thai }) => ({
  name,
  words: new RegExp(`(?<!\\p{L})(?:${latin})|${thai}`, "giu"),
}));

/**
 * Applied after sorting, so the industries with the fewest mentions fall away. It is an upper
 * bound only: a text may well give one industry or none.
 */
const MOST_INDUSTRIES = 3;
/** One word may be chance however often it comes; two different ones tell a field of work. */
const FEWEST_WORDS = 2;

/** The industries that a text about somebody's work surely speaks of, most mentions first. */
export function industriesIn(text: string): string[] {
  // Small letters come first because the Set compares what was matched as it is written: "School"
  // and "school" would otherwise pass as two different words. Different words decide whether an
  // industry stays, but all mentions decide its rank. "Hotel, hotel, hotel" has three mentions of
  // one word and is dropped, while "hotel, hotel, restaurant" has two words and stays with three
  // mentions. Forms of one word do count apart, as "nurse" and "nursing". In "โรงแรมริมน้ำ,
  // ร้านอาหาร" Hospitality finds two words, but Food and beverage only "อาหาร", so it goes. Equal
  // counts keep the order of the table, since sort is stable.
  return INDUSTRIES.map(({ name, words }) => ({ name, mentions: text.toLowerCase().match(words) ?? [] }))
    .filter(({ mentions }) => new Set(mentions).size >= FEWEST_WORDS)
    .sort((a, b) => b.mentions.length - a.mentions.length)
    .slice(0, MOST_INDUSTRIES)
    .map(({ name }) => name);
}

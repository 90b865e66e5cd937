// Names of firms: what stands before a legal form is one, whatever it is called.
import { oneOf } from "./patterns/all";

/** A full stop belongs to "St." and "amazon.de", and else ends the sentence. */
export const WORD = "(?:\\p{Lu}\\p{Ll}{1,3}\\.|[\\p{Lu}\\d](?:[\\p{L}\\p{M}\\d&'’+-]|\\.(?=\\S))*|[&+])";
/** Words with a capital, and the small ones between them: "Haus der Kinder", "St. Mary's School". */
export const NAME = `${WORD}(?:\\s(?:${oneOf("insideNames")}\\s){0,2}${WORD}){0,6}`;
export const LEGAL_FORM =
  "(?:GmbH(?: ?& ?Co\\.? ?KGa?A?)?|gGmbH|mbH|PartG(?: ?mbB)?|PartGmbB|AG|SE|KG|OHG|OG|GbR|UG|e\\. ?U\\.|e\\. ?V\\.|e\\. ?K\\.|eG|Ltd\\.?|Limited|LLP|LLC|PLC|plc|Inc\\.?|Corp\\.?|Pty|B\\.?V\\.?)";
export const LEGAL_NAME = new RegExp(
  `(?<![\\p{L}\\p{M}\\d])${NAME},?(?: \\(\\p{Lu}[^)]{1,20}\\))? ${LEGAL_FORM}(?![\\p{L}\\p{M}])`,
  "gu",
);
/** Behind the name of a firm */
export const LEGAL_END = new RegExp(`,?(?: \\(\\p{Lu}[^)]{1,20}\\))? ${LEGAL_FORM}$`, "u");

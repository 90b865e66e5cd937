// Where somebody lives, also where no list knows the place: it stands beside their number and address.
import { couldBeTown, isPlace, placeIn } from "../reading/place";
import type { Reading } from "../reading/reading";
import { countryCodeOfPlace } from "../reading/words/places";
import { emailIn, phoneIn } from "../text/contact";
import { titleEvidence } from "../trades/titles";
import { atsHeadingOf } from "./headings";

const MOST_LINES = 6;
const LONGEST = 80;
const PIECE_BREAK = /\s*[·|•;]\s*|\s\/\s|\.\s+|\s{3,}/;
/** "5 Braehead, Invercullan" */
const HOUSE = /^\d{1,4}\p{L}? \p{Lu}/u;

/** "Te Awaroa, Waikato. Ph 021 555 0147", "Balloon pilot, Bath area. 07700 900573" */
export function homeIn({ lines, person }: Pick<Reading, "lines" | "person">): string {
  if (person.place) return person.place.text;
  const end = lines.findIndex((line, at) => at > 0 && atsHeadingOf(line));
  const opening = lines.slice(0, Math.min(MOST_LINES, end < 0 ? MOST_LINES : end));
  const beside = opening.filter((line) => phoneIn(line) || emailIn(line));
  const pieces = beside.flatMap((line) => line.split(PIECE_BREAK)).map(withoutTrade);
  return (
    pieces.find((piece) => piece.length <= LONGEST && isHome(piece, person.name?.text ?? "")) ??
    opening.slice(1).find((line) => isPlace(line) || isTown(line)) ??
    ""
  );
}

/** Below somebody's name and beside their number "Reading" and "Bath" are towns. */
const isTown = (text: string) => /^\p{Lu}/u.test(text) && countryCodeOfPlace(text) !== undefined;

const withoutTrade = (piece: string) =>
  piece
    .split(/,\s+/)
    .filter((part) => titleEvidence(part) === 0 && !emailIn(part) && !phoneIn(part))
    .join(", ")
    .trim();

function isHome(piece: string, name: string): boolean {
  if (!piece || (name && piece.includes(name))) return false;
  const [first = "", ...others] = piece.split(", ");
  const towns = HOUSE.test(first) ? others : [first, ...others];
  return (
    placeIn(piece) !== "" ||
    isTown(piece) ||
    (piece.includes(", ") && towns.length > 0 && couldBeTown(towns.join(", ")))
  );
}

import type { CareerPerson } from "../contract/career";
import type { Detail, Passage, Person } from "../reading/reading";
import { type Corrections, newsSince } from "./corrections";
import { printedAddress } from "./printed-address";

const detailIn = ({ details }: Person, kind: Detail["kind"]) => details.find((detail) => detail.kind === kind);

const isAddress = ({ kind }: Detail) => kind === "address";

export const careerPersonOf = (person: Person): Required<CareerPerson> => ({
  name: person.name?.text ?? "",
  headline: person.headline?.text ?? "",
  place: person.place?.text ?? "",
  email: detailIn(person, "email")?.text ?? "",
  phone: detailIn(person, "phone")?.text ?? "",
  address: printedAddress(person.details.filter(isAddress).map(({ text }) => text)),
});

export function correctedPerson(person: Person, corrections: Corrections | null): Person {
  if (!corrections) return person;
  const { read, person: said } = corrections;
  const [fresh, before, isNews] = [careerPersonOf(person), careerPersonOf(read.person), newsSince(read)];
  const holds = (field: keyof CareerPerson) =>
    said[field] !== undefined && (fresh[field] === before[field] || !isNews(fresh[field]));
  const passage = (field: "name" | "headline" | "place"): Passage | null => {
    if (!holds(field)) return person[field];
    return said[field] ? { from: [], ...person[field], text: said[field] } : null;
  };
  const detail = (kind: "email" | "phone" | "address"): Detail[] => {
    const known = detailIn(person, kind);
    if (!holds(kind)) return known ? [known] : [];
    return said[kind] ? [{ kind, label: "", from: [], ...known, text: said[kind] }] : [];
  };
  const address = holds("address") ? detail("address") : person.details.filter(isAddress);
  const first = ["email", "phone"].map((kind) => person.details.find((one) => one.kind === kind));
  const others = person.details.filter((one) => !isAddress(one) && !first.includes(one));
  return {
    name: passage("name"),
    headline: passage("headline"),
    place: passage("place"),
    details: [...detail("email"), ...detail("phone"), ...address, ...others],
  };
}

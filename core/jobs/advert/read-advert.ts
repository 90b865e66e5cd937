// What an advert says that somebody pasted: typed, copied from a page or a phone, or sent in a mail.
import type { AdvertFacts } from "../../contract/jobs";
import { readPosting } from "../match/posting";
import { asksIn } from "../match/posting-asks";
import { demandsIn } from "../match/posting-parts";
import { skillsAskedIn } from "../match/posting-skills";
import { townOfAddress } from "./address";
import { bodyOfAdvert, partsOfAdvert } from "./body";
import { employerAboutItself, employerOf, employerSigning, isForClient } from "./employer";
import { type AdvertLine, isOfThePage, linesOfAdvert } from "./lines";
import { isNameLike } from "./name-like";
import { inOneForm } from "./one-form";
import { asOnePost } from "./one-post";
import { placeOf, townBeside, townInHead, townOf } from "./place";
import { isRemote } from "./remote";
import { titleOf, WANTED } from "./title";

const WEB_ADDRESS = /https?:\/\/[^\s<>"')\]]{4,2000}/g;

/** An employer by an untrue name costs an application, and none at all is asked for. */
const ifNameLike = (name: string) => (isNameLike(name) ? name : "");

const NO_TITLE = { text: "", at: -1 };

/** What the text does not tell stays empty: the person knows better than a guess. */
export function readAdvert(text: string, resume = ""): AdvertFacts {
  const lines = linesOfAdvert(inOneForm(text, resume));
  const found = titleOf(lines, () => employerOf(lines, NO_TITLE));
  const title = asOnePost(found?.text ?? "");
  const { signature } = partsOfAdvert(text);
  const place = placeOf(lines, found?.at ?? -1);
  const company =
    ifNameLike(employerOf(lines, found ?? NO_TITLE, place)) ||
    (signature ? employerSigning(signature) : "") ||
    ifNameLike(employerAboutItself(text));
  const town = townOf(company);
  // The course of a town's clerks may be held elsewhere.
  const told =
    (place.includes(town) ? place : town) ||
    townBeside(company, lines) ||
    townInHead(company, lines[(found?.at ?? -1) + 1]?.text);
  const ofAddress = townOfAddress(text);
  // Nobody works where an agency has its office, unless the advert says so elsewhere.
  const isOfAgency = ofAddress !== "" && text.split(ofAddress).length === 2 && isForClient(text);
  const location = isOfAgency && ofAddress.startsWith(told) ? "" : told || ofAddress;
  const remote = isRemote(lines);
  const job = {
    id: "",
    title,
    company,
    location,
    country: "",
    remote,
    seniority: "",
    skills: [],
    desc: bodyOfAdvert(text),
  };
  const { writtenIn } = readPosting(job);
  const asked = asksIn(demandsIn(job.desc)).flatMap((ask) => (isOfThePage(ask.text) ? [] : ask.text));
  const [url = "", ...others] = new Set(text.match(WEB_ADDRESS));
  return {
    title,
    company,
    location,
    remote,
    skills: asked.length ? asked : skillsNamedIn(lines, writtenIn),
    url: others.length ? "" : url,
  };
}

const MOST_SKILLS = 12;

/** A message among friends demands nothing in so many words. Whoever pasted it sees what it names, and sets it right. */
function skillsNamedIn(lines: readonly AdvertLine[], language: string): string[] {
  const told = lines.filter(({ label, isContact, isSentence }) => !label && (isSentence || !isContact));
  // Who is "recruiting a lifeguard" asks for no recruiting.
  const named = told.map(({ text }) => ({
    text: text.replace(WANTED, " – "),
    isTask: true,
    isWelcome: false,
    isListed: false,
  }));
  return skillsAskedIn(named, language).slice(0, MOST_SKILLS);
}

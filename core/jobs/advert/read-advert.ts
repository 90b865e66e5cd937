// What an advert says that somebody pasted: typed, copied from a page or a phone, or sent in a mail.
import type { AdvertFacts } from "../../contract/jobs";
import { readPosting } from "../match/posting";
import { bodyOfAdvert } from "./body";
import { employerOf } from "./employer";
import { linesOfAdvert } from "./lines";
import { placeOf } from "./place";
import { isRemote } from "./remote";
import { titleOf } from "./title";

const WEB_ADDRESS = /https?:\/\/[^\s<>"')\]]{4,2000}/g;

/** What the text does not tell stays empty: the person knows better than a guess. */
export function readAdvert(text: string): AdvertFacts {
  const lines = linesOfAdvert(text);
  const found = titleOf(lines);
  const title = found?.text ?? "";
  const company = employerOf(lines, found?.at ?? -1);
  const location = placeOf(lines, found?.at ?? -1);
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
  const [url = "", ...others] = new Set(text.match(WEB_ADDRESS));
  return { title, company, location, remote, skills: [...readPosting(job).skills], url: others.length ? "" : url };
}

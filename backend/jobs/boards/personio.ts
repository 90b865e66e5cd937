/*
 * Reads an employer's jobs from one XML document. The events of `readMarkup` are first built into
 * a tree, from which `all` and `textIn` pick children by name to fill the postings. There is no
 * `job` here, so `lookUpJob` searches the list for a single job instead.
 */
import { z } from "zod";
import { readMarkup } from "../../http/markup";
import { type BoardKind, employerNamed, pageOf, UnreadableReply } from "./board";

interface Element {
  name: string;
  text: string;
  children: Element[];
}

/**
 * `open` is the stack of elements not yet ended, the innermost last and the nameless root at the
 * bottom. If a holds "x", then b with "y", then "z", the root gets the child a with the text "xz",
 * and a gets the child b with "y".
 */
function elementsOf(xml: string): Element {
  const root: Element = { name: "", text: "", children: [] };
  const open = [root];
  readMarkup(xml, "xml", {
    begin(name) {
      const element = { name, text: "", children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
    },
    end(name) {
      // An end that does not fit the innermost element is ignored, so a stray one cannot take a
      // wrong element off the stack.
      if (open.at(-1)?.name === name) open.pop();
    },
    characters(characters) {
      const current = open.at(-1);
      if (current) current.text += characters;
    },
  });
  return root;
}

/**
 * Looks at direct children only. Taking undefined and giving an empty array lets calls be nested
 * without a check between them.
 */
const all = (element: Element | undefined, name: string) =>
  element?.children.filter((child) => child.name === name) ?? [];
const textIn = (element: Element | undefined, name: string) => all(element, name)[0]?.text.trim() ?? "";

/** Employers often leave the texts out; the page of the job has them. */
export const personio: BoardKind = {
  source: "personio",
  of: "employer",
  host: (employer) => `${employer}.jobs.personio.de`,
  list: () => "/xml",
  lists: "all",
  everyHours: 6,
  read(reply, employer) {
    const [list] = all(elementsOf(reply), "workzag-jobs");
    // A document without this element is an unreadable reply, not an employer without jobs; an
    // element with no positions gives an empty page.
    if (!list) throw new UnreadableReply();
    // `z.custom` without a check lets every element through, and a missing field reads as "".
    return pageOf(all(list, "position"), z.custom<Element>(), (job) => {
      // An empty amount becomes 0 through Number. `payOf` drops pay whose `min` is 0, and raises a
      // `max` of 0 to `min`: "3000" and "" give 3000 to 3000.
      const [pay] = all(job, "salaryinformation");
      const id = textIn(job, "id");
      return {
        id,
        title: textIn(job, "name"),
        company: textIn(job, "subcompany") || employerNamed(employer),
        text: all(all(job, "jobdescriptions")[0], "jobdescription")
          .map((part) => `<h3>${textIn(part, "name")}</h3>${textIn(part, "value")}`)
          .join("<p>"),
        url: `https://${employer}.jobs.personio.de/job/${id}`,
        place: textIn(job, "office"),
        remote: false,
        type: `${textIn(job, "employmenttype")} ${textIn(job, "schedule")}`,
        pay: pay && {
          min: Number(textIn(pay, "min")),
          max: Number(textIn(pay, "max")),
          currency: textIn(pay, "currencycode"),
          period: textIn(pay, "type"),
        },
        postedAt: new Date(textIn(job, "createdat")),
      };
    });
  },
};

// All example mails. Only the learning needs them: what was learned from them reads the answers.
import { type Lesson, learn } from "../../../text/sorter";
import { partsOf } from "../marks";
import { courtesies } from "./courtesies";
import { type Examples, english, type ReplyAct } from "./english";
import { german } from "./german";
import { thai } from "./thai";

export interface ExampleMail {
  act: ReplyAct;
  subject: string;
  body: string;
  courtesies: readonly string[];
}

const linesOf = (text: string) => text.trim().split("\n");

const WITH_SUBJECT = /^(?:\[(.*?)\] )?(.*)$/;

export const exampleMails: readonly ExampleMail[] = Object.entries({ english, german, thai }).flatMap(
  ([language, examples]: [string, Examples]) =>
    Object.entries(examples).flatMap(([act, mails]) =>
      linesOf(mails).map((mail) => {
        const [, subject = "", body = ""] = WITH_SUBJECT.exec(mail) ?? [];
        return {
          act: act as ReplyAct,
          subject,
          body: body.replaceAll(" / ", "\n"),
          courtesies: linesOf(courtesies[language as keyof typeof courtesies]),
        };
      }),
    ),
);

/** So that all courtesies meet all kinds of mails. */
const LEAP = 7;

/** Each mail bare, and once more as it may come: with a greeting and what else belongs to a letter. */
const lessonsFrom = (mails: readonly ExampleMail[]): Lesson[] =>
  mails.flatMap(({ act, subject, body, courtesies }, at) => {
    const courtesy = (nth: number) => courtesies[(at * LEAP + nth * (at + 1)) % courtesies.length];
    const dressed = [courtesy(1), courtesy(2), body, courtesy(3), at % 2 ? courtesy(4) : ""].join("\n");
    return [body, dressed].map((text) => [act, partsOf(subject, text)] as const);
  });

export const learnFrom = (mails: readonly ExampleMail[]) =>
  learn(lessonsFrom(mails), { rounds: 20, fewestTexts: 6, hidden: 0.3 });

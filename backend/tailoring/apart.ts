// Tailoring takes as long as résumé and posting are. Long ones are worked on outside the answering process.
import { childProcess } from "../heavy/child-process";
import type { ChildTask } from "../heavy/child-task";
import { workQueue } from "../heavy/queue";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { type Input, type Order, type Result, type TaskName, work } from "./work";

/** Characters of JSON. A résumé of three pages with its facts, its profile and a long posting has less. */
const MOST_HERE = 70_000;
/** A document alone says each thing once, and markup can be nested. */
const MOST_OF_A_DOCUMENT = 25_000;
const MOST_TAGS = 1_000;

const tooHeavy = () => new Refusal(422, "This is too much material to tailor. Shorten your resume and try again.");
const queue = workQueue({ atOnce: 2, mostWaiting: 24, deadlineMs: 25_000 });
const child = new URL("tailoring.child", import.meta.url);

function isSmall(input: object, most: number): boolean {
  const json = JSON.stringify(input, (key, value) =>
    key === "photo" ? null : value instanceof Map ? [...value] : value,
  );
  return json.length <= most && json.split("<").length <= MOST_TAGS;
}

function task<Name extends TaskName>(name: Name, mostHere: number) {
  const apart = childProcess<ChildTask<Order<Name>, Result<Name>>>(child, { mostMegabytes: 512, tooHeavy });
  return async (sender: Sender, input: Input<Name>): Promise<Result<Name>> => {
    await giveWay(sender.network);
    const order = { name, input };
    return isSmall(input, mostHere) ? work(order) : queue(sender, (deadline) => apart(order, deadline));
  };
}

export const standing = task("status", MOST_HERE);
export const planning = task("plan", MOST_HERE);
export const tailoring = task("tailor", MOST_HERE);
export const comparing = task("compare", MOST_HERE);
export const letterWriting = task("letter", MOST_OF_A_DOCUMENT);
export const assigning = task("assignment", MOST_OF_A_DOCUMENT);
export const translating = task("translate", MOST_OF_A_DOCUMENT);
export const settingRight = task("setRight", MOST_HERE);
export const handEditing = task("edit", MOST_OF_A_DOCUMENT);

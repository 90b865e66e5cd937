// Holding three versions of a long résumé against each other would keep everybody else waiting.
import { shortfallsOf, type Trial } from "../../core/writing/improve/plan";
import { type Revising, revised } from "../../core/writing/improve/revise";
import { apartWhenLong } from "../documents/apart";
import type { Sender } from "../http/sender";

/**
 * The files are named without their ending; whoever starts the child adds the one that fits.
 */
const revise = apartWhenLong(revised, new URL("revising.child", import.meta.url));
const review = apartWhenLong(shortfallsOf, new URL("reviewing.child", import.meta.url));

/**
 * The stored base, the page as it stands and the new writing: the three texts whose length decides
 * whether the job goes to a child.
 */
const versionsIn = ({ base, resume, written }: Pick<Revising, "base" | "resume" | "written">) => [
  base.doc,
  resume.content.doc,
  written.content.doc,
];

export const revising = (sender: Sender, job: Revising) => revise(sender, job, versionsIn(job));
export const reviewing = (sender: Sender, job: Trial) => review(sender, job, versionsIn(job));

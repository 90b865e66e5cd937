import { signedIn } from "../../access/session/session";
import { isRecord, parseRecord } from "../../common/storage";
import { patch, snapshot } from "../core/call-store";
import { callTools } from "./call-tools";
import { hasTool, runTool } from "./dispatcher";
import { activeMeeting } from "./meeting-context";
import { isForPeople, refusal } from "./tool";

const LONGEST_STATUS = 500;

/** They would keep or change something, which an administrator's test must not. */
const KEEPING = ["save_answer", "set_decision", "request_resume_save", "propose_odalie_meeting_action"];

/** They only look something up, which leaves the person nothing to review. */
const LOOKING_UP = /^(get|inspect|list|read|search)_/;

const show = (status: string) => patch({ meetingStatus: status.slice(0, LONGEST_STATUS) });

/** Runs a tool for Odalie in a meeting; gives its result as JSON. */
export async function executeMeetingTool(name: string, args: unknown): Promise<string> {
  if (!hasTool(name) || Object.hasOwn(callTools, name)) {
    return JSON.stringify(refusal("That action is not available in a media-room meeting."));
  }
  const meeting = activeMeeting();
  if (!meeting || !signedIn()) {
    const error = "Join the meeting with your signed-in Zelmora account before asking Odalie to use app tools.";
    return JSON.stringify(refusal(error));
  }
  if (meeting.adminTest && KEEPING.includes(name)) {
    const note = "Admin test mode: nothing was saved or changed.";
    return JSON.stringify({ ok: true, testOnly: true, saved: false, note });
  }
  const working = `Odalie is working in Zelmora: ${name.replaceAll("_", " ")}.`;
  show(working);
  const result = await runTool(name, isRecord(args) ? args : {}, crypto.randomUUID());
  // What a tool has told the person itself stays.
  if (snapshot().meetingStatus === working) show(outcomeOf(name, parseRecord(result)));
  return result;
}

/** In words for the person, and nothing where nothing is to be reviewed: an answer that Odalie has yet to ask for is hers. */
function outcomeOf(name: string, result: Record<string, unknown>): string {
  const { ok, error, note, message, needsAnswer, isWithdrawn } = result;
  if (isWithdrawn) return "No change made.";
  if (needsAnswer || (ok !== false && LOOKING_UP.test(name))) return "";
  const said = [error, isForPeople(note) && note, message].find((text) => typeof text === "string" && text !== "");
  if (said) return String(said);
  if (ok === false) return "The Zelmora action needs attention.";
  return "Zelmora action complete. The result is ready to review.";
}

import type { Workspace } from "../../../../core/contract/workspace";
import { Notice } from "../../../kit/notice/Notice";
import type { Languages } from "../target";

/** Says before anything is written that documents in another language will keep the person's own sentences. */
export function OwnWordsNote({ ws, langs }: { ws: Workspace | undefined; langs: Languages }) {
  const own = ws?.stays_in_language;
  return (
    <Notice kind="info">
      {own &&
        langs.some((code) => code !== own) &&
        "No language model is set up here, so your own sentences stay in the language of your resume. In other languages we write only the headings, the dates and our own wording."}
    </Notice>
  );
}

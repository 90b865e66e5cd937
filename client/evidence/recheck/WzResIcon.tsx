/*
 * Draws a picture for the kind, if WZ_KIND_ART has one, and a small mark for its state. It is
 * hidden from screen readers, so the text beside it must carry the same facts.
 */
import { classNames } from "../../common/class-names";
import { Icon } from "../../kit/icons";
import { Spinner } from "../../kit/progress/Spinner";
import { WZ_KIND_ART } from "../steps/tables";
import "./res-icon.css";

interface Props {
  kind: string;
  status: "done" | "running" | "waiting" | (string & {});
  bad?: boolean;
}

/** A kind of document and how far it is. The row beside it says both in words. */
export function WzResIcon({ kind, status, bad }: Props) {
  const art = WZ_KIND_ART[kind];
  // A bad result outranks done, so it shows the exclamation mark even when its status is done.
  // Unknown statuses end at the clock.
  const isDone = status === "done" && !bad;
  return (
    <span className={classNames("wz-res-icon", art && "art", isDone ? "done" : bad && "bad")} aria-hidden="true">
      {art && <img src={`img/icons/zm-${art}-64.webp`} width="22" height="22" alt="" loading="lazy" />}
      <span className="wz-res-mark">
        {isDone ? <Icon.check /> : bad ? "!" : status === "running" ? <Spinner size={art ? 10 : 16} /> : <Icon.clock />}
      </span>
    </span>
  );
}

import type { ReactNode } from "react";
import { classNames } from "../../common/class-names";
import { Icon } from "../icons";
import { Progress } from "../progress/Progress";
import { Spinner } from "../progress/Spinner";
import "./drop-zone.css";
import { useFileDrop } from "./use-file-drop";

export interface DropZoneProps {
  title: ReactNode;
  /** The title while a file is held above it. */
  overTitle?: string;
  /** The line below the title; what stands in <u> looks like a link. */
  hint: ReactNode;
  /** Read out in place of title and hint. */
  label?: string;
  /** The kinds of file it takes: "PDF", "TXT". */
  kinds?: readonly string[];
  /** In place of the upload sign. */
  picture?: ReactNode;
  /** Makes it a low bar with a button of this text at its end. */
  action?: string;
  /** A file is being read; title and hint say so. Meanwhile it takes no other, unless it is `interruptible`. */
  busy?: boolean;
  interruptible?: boolean;
  className?: string;
  /** It was pressed: the host opens its `useFileChooser`. */
  onChoose: () => void;
  /** A file was dropped. Kind and size are the host's to check; its refusal is a `Notice` below. */
  onFile: (file: File) => void;
}

/** Takes one file: dropped on it, or chosen after a press. */
export function DropZone(props: DropZoneProps) {
  const { title, overTitle, hint, label, kinds, picture, action, busy, interruptible, className } = props;
  const locked = busy && !interruptible;
  const { over, target } = useFileDrop(props.onFile, locked);
  const sign = <span className="ce-drop-ico">{busy ? <Spinner size={20} /> : <Icon.upload />}</span>;
  return (
    <button
      type="button"
      className={classNames("ce-drop", action && "low", over && "over", className)}
      aria-label={label}
      aria-busy={busy}
      aria-disabled={locked}
      onClick={locked ? undefined : props.onChoose}
      {...target}
    >
      {busy ? sign : !action && (picture ?? sign)}
      <span className="ce-drop-text">
        <strong className="ce-drop-t">{(over && overTitle) || title}</strong> <span className="ce-drop-s">{hint}</span>
      </span>
      {busy && !action && <Progress />}
      {!busy && kinds && (
        <span className="ce-drop-types" translate="no">
          {kinds.map((kind) => (
            <span key={kind}>{kind}</span>
          ))}
        </span>
      )}
      {!busy && action && (
        <span className="btn btn-coral">
          <Icon.upload />
          <span>{action}</span>
        </span>
      )}
    </button>
  );
}

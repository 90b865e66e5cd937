/*
 * Draws one career entry as a list item that is either a summary button or an open form. The
 * caller holds the open state and tells it through `onOpen`: a function means closed, undefined
 * means open. Doubts are shown in both states, so they stay readable while the entry is being
 * corrected.
 */
import type { ReactNode } from "react";
import { Icon, type IconName } from "../../kit/icons";
import { useFocusHeir } from "../../kit/use-focus-heir";

interface Props {
  icon: IconName;
  title: string;
  beside?: string;
  details: ReactNode;
  doubts: readonly string[];
  /** None while it is open. */
  onOpen: (() => void) | undefined;
  /** The form that takes its place. */
  children: ReactNode;
}

/** One entry as it will be printed, in two lines; a press opens it. */
export function CareerRow({ icon, title, beside, details, doubts, onOpen, children }: Props) {
  const Drawing = Icon[icon];
  // Spread on the list item because that element stays while the button and the form replace each
  // other.
  const focusHeir = useFocusHeir();
  return (
    <li {...focusHeir}>
      {onOpen ? (
        <button type="button" className="ce-career-row" onClick={onOpen}>
          <Drawing />
          <span className="ce-career-text">
            <span translate="no">
              <strong>{title}</strong> {beside}
            </span>
            <span className="ce-career-details" translate="no">
              {details}
            </span>
            <Doubts doubts={doubts} />
          </span>
          <Icon.pencil />
          <span className="sr-only">Edit</span>
        </button>
      ) : (
        <div className="ce-career-open">
          <Doubts doubts={doubts} />
          {children}
        </div>
      )}
    </li>
  );
}

/**
 * The text of a doubt is its key, so the doubts of one entry must differ.
 */
function Doubts({ doubts }: Pick<Props, "doubts">) {
  if (!doubts.length) return null;
  return (
    <span className="ce-career-doubts">
      {doubts.map((doubt) => (
        <span key={doubt} className="pill amber">
          {doubt}
        </span>
      ))}
    </span>
  );
}

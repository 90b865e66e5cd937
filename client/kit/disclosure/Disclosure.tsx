import { type ReactNode, useState } from "react";
import { Icon } from "../icons";
import "./disclosure.css";

interface DisclosureProps {
  title: ReactNode;
  /** A word beside the title: "Optional". */
  tag?: string;
  /** A "card" of its own, a "row" of a list between lines, or "inline" within a text. */
  look?: "card" | "row" | "inline";
  /** How it starts; from then on the person decides. */
  defaultOpen?: boolean;
  /** Each time it opens, for content that is fetched only then. */
  onOpen?: () => void;
  children: ReactNode;
}

/** More on request. The browser's own element, so its search finds what is folded away. */
export function Disclosure({ title, tag, look = "card", defaultOpen, onOpen, children }: DisclosureProps) {
  const [startsOpen] = useState(defaultOpen);
  return (
    <details
      className={`fold fold-${look}`}
      open={startsOpen}
      // React also hands up the toggles of the disclosures inside.
      onToggle={({ target, currentTarget }) => target === currentTarget && currentTarget.open && onOpen?.()}
    >
      <summary>
        <span>{title}</span>
        {tag && <span className="pill">{tag}</span>}
        <Icon.chevD />
      </summary>
      <div className="fold-body">{children}</div>
    </details>
  );
}

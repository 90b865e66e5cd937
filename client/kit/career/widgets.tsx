/*
 * Small pieces for showing career documents, some built from others: the quality section turns
 * each check into a card with a badge, and the copy block puts a copy button beside its text.
 * Without content, the copy block and the quality section render nothing, while the list shows a
 * dash. Only the copy button keeps state, and that state falls back by itself after a short time.
 */
import { type CSSProperties, type ReactNode, useEffect, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import { copyText } from "../../common/files";
import { Button } from "../buttons/Button";
import { Icon } from "../icons";
import "./career.css";
import { CE_QUALITY_LABELS, CE_STATUS_TONE, CE_TONES, type CeTone } from "./vocabulary";

/**
 * `Object.hasOwn` rather than `in`, so that an inherited name such as "toString" does not pass for
 * a tone.
 */
const isTone = (tone: string): tone is CeTone => Object.hasOwn(CE_TONES, tone);

/**
 * Takes any string as tone; an unknown or absent one becomes neutral, so there is always a style.
 */
export function CeBadge({ tone = "", children }: { tone?: string | undefined; children: ReactNode }) {
  const style = CE_TONES[isTone(tone) ? tone : "neutral"];
  return (
    <span className="pill ce-badge" style={style}>
      {children}
    </span>
  );
}

export function CeLabel({ children, style }: { children: ReactNode; style?: CSSProperties }) {
  return (
    <div className="ce-label upper dim" style={style}>
      {children}
    </div>
  );
}

/**
 * The texts serve as React keys, so they have to differ within one list.
 */
export function CeList({ items, positive = false }: { items?: readonly string[] | undefined; positive?: boolean }) {
  if (!items?.length) return <span className="dim">—</span>;
  return (
    <ul className="ce-list">
      {items.map((item) => (
        <li key={item}>
          {positive ? <Icon.check className="ce-tick" /> : <span className="ce-bullet">•</span>}
          <span>{item}</span>
        </li>
      ))}
    </ul>
  );
}

/**
 * How long "Copied" stays, in milliseconds.
 */
const CONFIRMED_MS = 1_400;

/** Copies a text, and says so only once it really is on the clipboard. */
export function CeCopy({ text, label = "Copy" }: { text: string; label?: string }) {
  const [copied, setCopied] = useState(false);

  // The cleanup stops the timer when the button unmounts. Another successful copy while `copied`
  // is true changes no state, so it does not extend the time.
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(false), CONFIRMED_MS);
    return () => clearTimeout(timer);
  }, [copied]);

  // The label follows the result of `copyText`, not the press, so a failed copy leaves the button
  // as it was or takes "Copied" back.
  return (
    <Button
      variant="ghost"
      small
      icon={copied ? "check" : "file"}
      disabled={!text}
      onClick={async () => setCopied(await copyText(text))}
    >
      {copied ? "Copied" : label}
    </Button>
  );
}

/**
 * The text is marked as not to be translated, so that a page translation does not make it differ
 * from what the button copies.
 */
export function CeCopyBlock({ label, text }: { label: string; text?: string | undefined }) {
  if (!text) return null;
  return (
    <div className="ce-copy-block">
      <div>
        <span className="ce-label upper dim">{label}</span>
        <CeCopy text={text} />
      </div>
      <p translate="no">{text}</p>
    </div>
  );
}

export function CeQuality({ quality }: { quality?: Deliverable["quality"] }) {
  // Missing and empty checks both end as an empty list, and then even the heading is left out.
  const checks = Object.entries(quality ?? {});
  if (!checks.length) return null;
  return (
    <section>
      <CeLabel>
        {"Quality checks "}
        <span className="ce-aside">· separate on purpose, never one score</span>
      </CeLabel>
      <div className="ce-quality">
        {checks.map(([key, { status, note }]) => (
          <div className="card" key={key}>
            <div>
              <strong>{CE_QUALITY_LABELS[key] ?? key}</strong>
              <CeBadge tone={CE_STATUS_TONE[status]}>{status}</CeBadge>
            </div>
            <p translate="no">{note}</p>
          </div>
        ))}
      </div>
    </section>
  );
}

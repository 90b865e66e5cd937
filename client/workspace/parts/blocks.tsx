/*
 * Building blocks for the inside of a card: a titled part, written text as lines or tags, and a
 * part for contradictions that puts CeIssue rows into the same titled part. Written text is marked
 * so that page translation leaves it alone.
 */
import type { ReactNode } from "react";
import type { Contradiction } from "../../../core/contract/findings";
import { CeList } from "../../kit/career/widgets";
import { Row, Stack } from "../../kit/page/layout";
import "./blocks.css";
import { CeIssue } from "./CeIssue";

/** A titled part of a card. */
export function Block({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Stack gap={2} className="ce-block">
      <h3>{title}</h3>
      {children}
    </Stack>
  );
}

/** Lines that the backend wrote, in the person's language already. */
export function WrittenList({ items, positive }: { items: readonly string[]; positive?: boolean }) {
  return (
    <div translate="no">
      <CeList items={items} positive={positive} />
    </div>
  );
}

/**
 * The text of an item is its React key, so the items of one list have to differ.
 */
export function WrittenTags({ items }: { items: readonly string[] }) {
  if (!items.length) return <CeList />;
  return (
    <Row as="ul" gap={2} translate="no">
      {items.map((item) => (
        <li key={item} className="tag">
          {item}
        </li>
      ))}
    </Row>
  );
}

export function Contradictions({ title, items }: { title: string; items: readonly Contradiction[] }) {
  // Leaving before Block is reached keeps a title from standing over nothing.
  if (!items.length) return null;
  return (
    <Block title={title}>
      <div>
        {items.map(({ severity, between, detail }) => (
          <CeIssue key={between + detail} severity={severity} title={between} detail={detail} />
        ))}
      </div>
    </Block>
  );
}

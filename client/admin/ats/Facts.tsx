import { sayNow, useLang } from "../../common/lang";

interface Props {
  /** Label and value. A value that is a word of ours has been said in the language already. */
  facts: readonly (readonly [label: string, value: string | number])[];
}

/** A line of recorded values. Ids and digests stand among the words, so each label is put into the language by itself. */
export function Facts({ facts }: Props) {
  useLang();
  return <p translate="no">{facts.map(([label, value]) => `${sayNow(label, {})}: ${value}`).join(" · ")}</p>;
}

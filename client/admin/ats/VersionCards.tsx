/*
 * Shows one card per scope with a switch between the two screening versions, and saves a press at
 * once. Both cards read from the same reply, which is loaded on mount and read again after a
 * successful change, so the switches show what the backend reports and not what was pressed.
 */
import { useEffect, useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import type { AtsVersion } from "../../../core/contract/ats";
import { ceApi } from "../../access/ce-api";
import { published } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { Segmented } from "../../kit/fields/Segmented";
import { Card, Columns } from "../../kit/page/layout";

const VERSIONS: { value: AtsVersion; label: string }[] = [
  { value: "v1", label: "V1" },
  { value: "v2", label: "V2" },
];

/**
 * `scope` is what the backend is told to change, and `chosen` is the field of its reply that the
 * card shows. They differ in the first card, where "mine" is read from `version`. `as const` keeps
 * both as literal types, so that they fit `choose` and can index the reply.
 */
const CARDS = [
  {
    scope: "mine",
    chosen: "version",
    title: "Your account",
    text: "Which screening your own checks run. Try V2 here before anybody else gets it.",
    label: "Screening version for your account",
  },
  {
    scope: "global",
    chosen: "global",
    title: "Everybody else",
    text: "The default for every visitor and customer without their own setting. Switch it once V2 is ready.",
    label: "Default screening version",
  },
] as const;

/** Which screening version runs: for the administrator alone, and for everybody else. */
export function VersionCards({ onError }: { onError: (text: string) => void }) {
  const [versions, setVersions] = useState<ActionReply<"ce_ats_version"> | null>(null);
  const [busy, setBusy] = useState(false);

  useEffect(() => {
    // Turns false on cleanup, so a reply that arrives after unmounting is dropped.
    let open = true;
    ceApi("ce_ats_version").then(
      (reply) => open && setVersions(reply),
      (failure) => open && onError(messageOf(failure, "The screening version could not be loaded.")),
    );
    return () => {
      open = false;
    };
  }, [onError]);

  async function choose(scope: "mine" | "global", version: AtsVersion) {
    // One mark locks both cards, until the version has been read again and not just until it is
    // saved.
    setBusy(true);
    onError("");
    try {
      await ceApi("ce_ats_version_set", { version, scope });
      // The next check in this page then runs in the new version. It asks again by itself when this fails.
      published("ZM_ATS")
        ?.refreshVersion()
        .catch(() => {});
      setVersions(await ceApi("ce_ats_version"));
    } catch (failure) {
      onError(messageOf(failure, "The screening version could not be changed."));
    }
    setBusy(false);
  }

  return (
    <Columns>
      {CARDS.map(({ scope, chosen, title, text, label }) => (
        <Card key={scope} title={title}>
          <p className="dim">{text}</p>
          <Segmented
            label={label}
            options={VERSIONS}
            value={versions?.[chosen] ?? null}
            disabled={busy}
            onChange={(version) => void choose(scope, version)}
          />
        </Card>
      ))}
    </Columns>
  );
}

/*
 * Lists the caps held by the signed-in person's role and, for roles other than admin, a short
 * preview of caps it lacks. Both lists take their texts from ZM_CAPS and pass the same isInUse
 * filter, so a key that fails it appears in neither.
 */
import { isInUse, ZM_CAPS } from "../../core/access/roles";
import { useAuth } from "../access/auth";
import { Icon } from "../kit/icons";
import { Card, Stack } from "../kit/page/layout";
import { NamedWord, Sentence } from "../kit/page/Sentence";

/** Enough to see what a higher role is for. */
const MOST_MISSING = 4;

/** What the person's role lets them do, and the next things that it does not. */
export function Permissions() {
  const { account, caps } = useAuth();
  // With nobody signed in there is no role to describe, so the card is left out.
  if (!account) return null;
  // Keeps the order of the table, so the slice below shows the first four gaps: with seven
  // missing, three go unmentioned.
  const missing = Object.entries(ZM_CAPS).filter(([key]) => isInUse(key) && !caps.some((held) => held === key));
  return (
    <Card title="What your role allows" className="ac-card">
      <p className="ac-note dim">
        <Sentence
          text="Your role is {name}. It decides what is open to you here."
          name={<NamedWord text={account.roleLabel} />}
        />
      </p>
      <Stack as="ul" gap={2} className="ac-caps">
        {caps.filter(isInUse).map((key) => (
          <li key={key}>
            <Icon.check />
            <span>{ZM_CAPS[key] ?? key}</span>
          </li>
        ))}
      </Stack>
      {account.role !== "admin" && missing.length > 0 && (
        <Stack as="ul" gap={2} className="ac-caps missing" aria-label="Not open to your role">
          {missing.slice(0, MOST_MISSING).map(([key, text]) => (
            <li key={key}>
              <Icon.minus />
              <span>{text}</span>
            </li>
          ))}
        </Stack>
      )}
    </Card>
  );
}

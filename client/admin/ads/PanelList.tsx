/*
 * Renders one panel's rotation as a controlled list. The ids in items are matched against entries,
 * and the matches and the leftovers go through one map, so a row's index doubles as its place in
 * the rotation. Ticks and arrows keep no state here: each works out a complete new list of ids,
 * hands it to onChange, and the rows change once new items arrive.
 */
import { classNames } from "../../common/class-names";
import { IconButton } from "../../kit/buttons/IconButton";
import { Tick } from "../../kit/fields/Tick";
import type { PanelEntry } from "./panel-entries";
import { moved } from "./rotation";

interface Props {
  entries: readonly PanelEntry[];
  /** The ids in rotation, in their order. */
  items: readonly string[];
  /**
   * Receives the whole new rotation, not a difference.
   */
  onChange: (items: string[]) => void;
}

/** What a panel can show: first what runs, in its order, then the rest. */
export function PanelList({ entries, items, onChange }: Props) {
  // An item that the product no longer has can be neither seen nor moved.
  const running = items.flatMap((id) => entries.find((entry) => entry.id === id) ?? []);
  // Edits start from this list instead of items, so a swap exchanges two visible rows. With items
  // a, x, b and no entry for x, order is a, b; moving b up sends b, a, and x is gone from the
  // result.
  const order = running.map(({ id }) => id);
  const resting = entries.filter(({ id }) => !order.includes(id));

  return (
    <ul className="ads-list">
      {[...running, ...resting].map((entry, at) => {
        const { id, label, isUploaded, shape, detail } = entry;
        const translate = isUploaded ? "no" : undefined;
        // Holds because running is spread first: with two running and three resting, indexes 0 and
        // 1 run and 2 to 4 are off.
        const isRunning = at < running.length;
        // Locks the last tick, because unticking it would send an empty rotation.
        const isOnly = isRunning && running.length === 1;
        const move = (by: 1 | -1) => () => onChange(moved(order, id, by));
        return (
          <li key={id} className={classNames("ads-row", !isRunning && "off")}>
            <Tick
              label={<span className="sr-only">{`${label} in rotation`}</span>}
              checked={isRunning}
              disabled={isOnly}
              title={isOnly ? "At least one must stay in the rotation" : undefined}
              onChange={(on) => onChange(on ? [...order, id] : order.filter((other) => other !== id))}
            />
            <Thumbnail of={entry} />
            <span className="ads-name">
              <strong translate={translate}>{label}</strong> {isUploaded && <span className="pill">Uploaded</span>}
              <span className="ads-detail">
                {shape && <span>{shape}</span>}
                <span translate={translate}>{detail}</span>
              </span>
            </span>
            {isRunning ? (
              <span className="ads-place">
                <span className="num">{at + 1}</span>
                <IconButton
                  small
                  icon="arrowUp"
                  label={`Move ${label} up`}
                  title="Move up"
                  disabled={at === 0}
                  onClick={move(-1)}
                />
                <IconButton
                  small
                  icon="arrowUp"
                  className="ads-down"
                  label={`Move ${label} down`}
                  title="Move down"
                  disabled={at === running.length - 1}
                  onClick={move(1)}
                />
              </span>
            ) : (
              <span className="ads-place dim">Off</span>
            )}
          </li>
        );
      })}
    </ul>
  );
}

/**
 * Which key the thumbnail has decides the element; a film loads muted and without controls, as a
 * still.
 */
function Thumbnail({ of: { thumbnail } }: { of: PanelEntry }) {
  if ("picture" in thumbnail) return <img className="ads-thumb" src={thumbnail.picture} alt="" loading="lazy" />;
  return <video className="ads-thumb" src={thumbnail.film} muted playsInline preload="metadata" />;
}

import { type MouseEvent, memo, type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { classNames } from "../../../common/class-names";
import { Button } from "../../../kit/buttons/Button";
import { IconButton } from "../../../kit/buttons/IconButton";
import { moved, type Step } from "../changes";

/** Adds a row to a list and puts the cursor into it. */
export function focusNewRow(list: Element | null, add: () => void): void {
  flushSync(add);
  list?.lastElementChild?.querySelector<HTMLElement>("input, textarea")?.focus();
}

interface MoveButtonsProps {
  index: number;
  count: number;
  labels: readonly [up: string, down: string];
  onMove: (step: Step) => void;
}

/** Up and down for the row around them. The focus travels with the row, so the next press moves it on. */
export function MoveButtons({ index, count, labels: [up, down], onMove }: MoveButtonsProps) {
  const move = (step: Step) => (press: MouseEvent) => {
    const list = press.currentTarget.closest("[data-de-row]")?.parentElement;
    flushSync(() => onMove(step));
    const row = list?.children[index + step];
    const buttons = [...(row?.querySelectorAll<HTMLElement>(".de-move:enabled") ?? [])];
    buttons
      .filter((button) => button.closest("[data-de-row]") === row)
      .at(step < 0 ? 0 : -1)
      ?.focus();
  };
  return (
    <>
      <IconButton small className="de-move" icon="arrowUp" label={up} disabled={index === 0} onClick={move(-1)} />
      <IconButton
        small
        className="de-move down"
        icon="arrowUp"
        label={down}
        disabled={index === count - 1}
        onClick={move(1)}
      />
    </>
  );
}

export interface ListProps<Item> {
  items: Item[];
  onChange: (items: Item[]) => void;
}

interface RowsProps<Item> extends ListProps<Item> {
  /** What a new row holds. */
  blank: Item;
  /** The buttons' names. Without `move` the order is fixed. */
  labels: { add: string; remove: string; move?: MoveButtonsProps["labels"] };
  className?: string;
  /** In how many fields a row is drawn, where that is no matter of its item alone. */
  width?: number;
  children: (item: Item, replace: (item: Item) => void, index: number) => ReactNode;
}

/** A list whose rows are added, moved and removed. It holds nothing itself: every change reports the whole list. */
export function Rows<Item>(props: RowsProps<Item>) {
  const { items, onChange, blank, labels, className, width, children } = props;
  const list = useRef<HTMLDivElement>(null);
  const adder = useRef<HTMLButtonElement>(null);
  // A row that was not drawn again changes the list as it is now.
  const latest = useRef(props);
  useLayoutEffect(() => {
    latest.current = props;
  });
  const [changes] = useState<RowChanges<Item>>(() => ({
    replace: (index, item) => latest.current.onChange(latest.current.items.with(index, item)),
    move: (index, step) => latest.current.onChange(moved(latest.current.items, index, step)),
    remove(index) {
      if (index === latest.current.items.length - 1) adder.current?.focus();
      latest.current.onChange(latest.current.items.toSpliced(index, 1));
    },
  }));

  return (
    <>
      <div ref={list} className="de-rows">
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its position alone
          <Row key={index} {...{ item, index, labels, className, width, changes, children }} count={items.length} />
        ))}
      </div>
      <Button
        ref={adder}
        small
        variant="ghost"
        className="de-more"
        onClick={() => focusNewRow(list.current, () => onChange([...items, blank]))}
      >
        {labels.add}
      </Button>
    </>
  );
}

interface RowChanges<Item> {
  replace: (index: number, item: Item) => void;
  move: (index: number, step: Step) => void;
  remove: (index: number) => void;
}

interface RowProps<Item> extends Pick<RowsProps<Item>, "labels" | "className" | "width" | "children"> {
  item: Item;
  index: number;
  count: number;
  changes: RowChanges<Item>;
}

function DrawnRow<Item>({ item, index, count, labels, className, changes, children }: RowProps<Item>) {
  return (
    <div className={classNames("de-row", className)} data-de-row>
      {children(item, (next) => changes.replace(index, next), index)}
      <div className="de-tools">
        {labels.move && (
          <MoveButtons index={index} count={count} labels={labels.move} onMove={(step) => changes.move(index, step)} />
        )}
        <IconButton small icon="x" label={labels.remove} onClick={() => changes.remove(index)} />
      </div>
    </div>
  );
}

/** A key draws only the row that it was typed into: its fields show nothing but its item and its place. */
const Row = memo(
  DrawnRow,
  (before, { item, index, count, width }) =>
    before.item === item && before.index === index && before.count === count && before.width === width,
) as typeof DrawnRow;

import { useEffect, useRef } from "react";
import { smoothly } from "../../common/media";

/** An excerpt to show. It is a record so that asking for the same one again scrolls to it again. */
export interface Mark {
  excerpt: string;
}

/** A profile's text in a box that scrolls, with one stretch marked. */
export function PageBox({ label, text, mark }: { label: string; text: string; mark?: Mark }) {
  const box = useRef<HTMLElement>(null);
  const from = mark ? text.indexOf(mark.excerpt) : -1;

  useEffect(() => {
    const page = box.current;
    const marked = mark && page?.querySelector("mark");
    if (!page || !marked) return;
    // In one column the box may be far above the field.
    page.scrollIntoView({ block: "nearest", behavior: "instant" });
    page.scrollTo({ top: marked.offsetTop - (page.clientHeight - marked.offsetHeight) / 2, behavior: smoothly() });
  }, [mark]);

  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard must be able to scroll it
    <section ref={box} className="ce-li-page" aria-label={label} tabIndex={0}>
      <div translate="no">
        {mark && from >= 0 ? (
          <>
            {text.slice(0, from)}
            <mark>{mark.excerpt}</mark>
            {text.slice(from + mark.excerpt.length)}
          </>
        ) : (
          text
        )}
      </div>
    </section>
  );
}

/*
 * Builds the lower part of the start page from three text tables: what the product does, the steps
 * to finished documents, and common questions. It keeps no state, and its one action, the closing
 * button, is passed to the caller through onCheck.
 */
import { artPath } from "../../kit/art/use-zm-art";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { ZM_LAND_DOES, ZM_LAND_FAQ, ZM_LAND_STEPS } from "./home-texts";
import "./home.css";

/** The product's home page below the check. */
export function HomeSections({ onCheck }: { onCheck: () => void }) {
  // The keys come from the tables, so art, step title and question must each be unique within
  // their own list. The pictures have an empty alt because the heading beside them says what
  // matters, and a fixed width and height so that the text does not jump when they load late. The
  // step numbers are drawn by hand from the position and hidden from screen readers. To change the
  // order of a section, reorder its table.
  return (
    <div className="wrap jl-home">
      <section>
        <h2>What Zelmora does for you</h2>
        <p className="lead">
          From the first read of your resume to documents you can send, every step works on your own facts.
        </p>
        <ul className="jl-does">
          {ZM_LAND_DOES.map(({ art, title, text }) => (
            <li key={art}>
              <img src={artPath(art)} alt="" width="132" height="132" loading="lazy" decoding="async" />
              <div>
                <h3>{title}</h3>
                <p className="dim">{text}</p>
              </div>
            </li>
          ))}
        </ul>
      </section>
      <section>
        <h2>From quick check to finished documents</h2>
        <p className="lead">
          Guided mode walks you through short steps. You confirm every fact before it appears in a document.
        </p>
        <ol className="jl-steps">
          {ZM_LAND_STEPS.map(({ title, text }, at) => (
            <li className="card" key={title}>
              <i aria-hidden="true">{at + 1}</i>
              <h3>{title}</h3>
              <p className="dim">{text}</p>
            </li>
          ))}
        </ol>
      </section>
      <section className="jl-faq">
        <h2>Questions people ask</h2>
        <div>
          {ZM_LAND_FAQ.map(({ question, answer }) => (
            <Disclosure key={question} look="row" title={question}>
              <p className="dim">{answer}</p>
            </Disclosure>
          ))}
        </div>
      </section>
      <section className="jl-close">
        <div>
          <h2>Zelmora, find work that fits.</h2>
          <p>Start with the check: it takes a few seconds and costs nothing.</p>
        </div>
        <Button onClick={onCheck}>Check my resume</Button>
      </section>
      <p className="jl-imprint dim">Product information written by Zelmora.</p>
    </div>
  );
}

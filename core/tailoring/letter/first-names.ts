// Whom a German letter may call "Frau" or "Herr" though the advert does not: by first names that only women or only men have.
import { isEmployer } from "../../reading/words/organisations";
import { wordsOf } from "../../wording/rule";

/** Without those that are a man's in Italian or a woman's in English: Andrea, Gabriele, Simone, Nicola, Jan. */
const WOMEN = new Set(
  wordsOf(`Angelika Anja Anke Anna Annette Antje Astrid Barbara Beate Beatrice Bettina Birgit Brigitte Carina Carola Charlotte Christa
    Christina Christine Claudia Cornelia Daniela Doris Elena Elisabeth Elke Emma Erika Esther Eva Franziska Gabriela Gisela
    Gudrun Hannah Heidi Heike Helga Ines Ingrid Irene Iris Janina Jessica Johanna Judith Julia Jutta Karin Katharina Kathrin
    Katja Katrin Kerstin Kristina Lara Laura Lena Lisa Magdalena Manuela Margit Maria Marianne Marina Marlene Martina Melanie
    Miriam Monika Nadine Nadja Natalie Nicole Nina Patricia Petra Regina Regula Renate Rita Ruth Sabine Sabrina Sandra Sarah
    Silke Silvia Sonja Sophie Stefanie Stephanie Susanne Svenja Sylvia Tamara Tanja Theresa Ulrike Ursula Ute Vanessa Vera
    Verena Veronika`),
);
const MEN = new Set(
  wordsOf(`Achim Adrian Alexander Andreas Anton Armin Axel Beat Benjamin Bernd Bernhard Björn Bruno Carsten Christian Christoph Daniel
    David Dieter Dirk Dominik Erich Erik Ernst Fabian Felix Florian Frank Franz Friedrich Georg Gerhard Gregor Günter Günther
    Hans Harald Heinrich Heinz Helmut Herbert Holger Ingo Jens Joachim Jochen Johannes Jonas Josef Jörg Jürg Jürgen Karl Karsten
    Klaus Konrad Kurt Lars Lukas Manfred Manuel Marcel Marco Marcus Mario Markus Martin Matthias Maximilian Michael Moritz Niklas
    Norbert Olaf Oliver Pascal Patrick Paul Peter Philipp Rainer Ralf Reinhard Reto Robert Roland Rolf Rudolf Sebastian Simon
    Stefan Stephan Sven Thomas Thorsten Tim Tobias Torsten Ueli Ulrich Urs Uwe Volker Walter Werner Wolfgang`),
);

/** "Dr. ", "Dipl.-Ing. (FH) " */
const DEGREES = /^(?:\p{L}[\p{L}.-]*\. (?:\([^()]+\) )?)+/u;

const ENGLISH = /^(Mrs?|Ms|Miss)\.? /;

/** "Thomas Holt" as "Herr Thomas Holt"; as it is where the name does not surely tell. */
export function withTitle(name: string): string {
  const [english = "", rank] = ENGLISH.exec(name) ?? [];
  if (english) return `${rank === "Mr" ? "Herr" : "Frau"} ${name.slice(english.length)}`;
  if (isEmployer(name)) return name;
  const [first = "", ...others] = name.replace(DEGREES, "").split(/[ -]/);
  if (!others.length) return name;
  if (WOMEN.has(first)) return `Frau ${name}`;
  // In "Werner Martina" the surname stands first.
  return MEN.has(first) && !others.some((other) => WOMEN.has(other)) ? `Herr ${name}` : name;
}

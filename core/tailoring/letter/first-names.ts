// Whom a German letter may call "Frau" or "Herr" though the advert does not: by first names that only women or only men have.
import { isEmployer } from "../../reading/words/organisations";
import { wordsOf } from "../../wording/rule";

/** Without those that are a man's in Italian or a woman's in English: Andrea, Gabriele, Simone, Nicola, Jan. */
const WOMEN = new Set(
  wordsOf(`Agnes Alexandra Amelie Angelika Anita Anja Anke Anna Annemarie Annette Antje Antonia Astrid Barbara Beate Beatrice
    Bettina Bianca Birgit Brigitte Carina Carola Carolin Caroline Charlotte Christa Christina Christine Clara Claudia
    Corinne Cornelia Daniela Denise Doris Edith Elena Elisabeth Elke Emilia Emma Erika Esther Eva Eveline Flurina
    Franziska Frauke Frieda Friederike Gabriela Gerda Gertrud Gesine Gisela Greta Gudrun Hanna Hannah Hedwig Heidi Heike
    Helga Henriette Hildegard Ida Ilse Imke Ines Inga Inge Ingeborg Ingrid Irene Iris Irmgard Isabel Isabella Isabelle
    Jacqueline Janina Jasmin Jessica Johanna Judith Julia Jutta Karin Katharina Kathrin Katja Katrin Kerstin Klara
    Kristina Lara Larissa Laura Lea Lena Leonie Lisa Livia Luisa Magdalena Manuela Margarete Margit Margrit Maria
    Marianne Marie Marina Marlene Marlies Martina Melanie Michaela Miriam Monika Nadine Nadja Natalie Nicole Nina Nora
    Patricia Paula Petra Ramona Rebecca Rebekka Regina Regula Renate Rita Rosemarie Rosmarie Roswitha Ruth Sabine
    Sabrina Sandra Sarah Selina Seraina Sibylle Silke Silvia Sofia Sonja Sophia Sophie Stefanie Stephanie Susanne Svenja
    Swantje Sylvia Tabea Tamara Tanja Theresa Theresia Ulrike Ursina Ursula Ute Valentina Vanessa Vera Verena Veronika
    Viktoria Waltraud Wiebke Yvonne`),
);
const MEN = new Set(
  wordsOf(`Achim Adrian Albert Alexander Alfred Alois Andreas Anton Armin Arno Arnold Arthur Axel Bastian Beat Benedikt
    Benjamin Bernd Bernhard Björn Bruno Carsten Christian Christoph Claus Clemens Daniel David Detlef Dieter Dirk
    Dominik Eberhard Eduard Elias Emil Erich Erik Ernst Erwin Eugen Fabian Felix Ferdinand Florian Frank Franz Friedrich
    Fritz Georg Gerd Gerhard Gernot Gottfried Gregor Günter Günther Hannes Hans Hansjörg Hanspeter Harald Hartmut Heiko
    Heiner Heinrich Heinz Helmut Hendrik Henning Henrik Herbert Hermann Holger Horst Hubert Hugo Ingo Jakob Jens Joachim
    Jochen Johannes Jonas Josef Julian Julius Jörg Jörn Jürg Jürgen Karl Karsten Klaus Konrad Kurt Lars Leon Leonhard
    Ludwig Lukas Lutz Malte Manfred Manuel Marcel Marco Marcus Mario Marius Markus Martin Mathias Matthias Max
    Maximilian Michael Moritz Niklas Nils Norbert Olaf Ole Oliver Oskar Otto Pascal Patrick Paul Peter Philipp Rainer
    Ralf Ralph Raphael Reinhard Reinhold Reto Richard Robert Roger Roland Rolf Roman Rudolf Ruedi Samuel Sebastian
    Siegfried Silvan Simon Stefan Steffen Stephan Sven Theodor Thomas Thorsten Till Tim Timo Tobias Torsten Udo Ueli
    Ulrich Urs Uwe Valentin Veit Viktor Volker Walter Werner Wilhelm Winfried Wolfgang`),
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

/** "Dr. Toni Holt" is greeted as "Toni Holt": in German no degree stands there without "Frau" or "Herr". */
export const withoutLoneDegree = (name: string): string => {
  const rest = name.replace(DEGREES, "");
  return rest.includes(" ") ? rest : name;
};

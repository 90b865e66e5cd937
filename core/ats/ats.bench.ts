import { type CheckInput, checkReading } from "./check";
import { readResume } from "./reading";

const ROLES = 8;

/** Two pages of text with the layout of a PDF: about 900 words in eight roles. */
export function twoPages(): CheckInput {
  const roles = Array.from({ length: ROLES }, (_, i) => [
    `Data Analyst ${i}, Harbour Foods   0${i + 1}/${2008 + 2 * i} – 0${i + 1}/${2010 + 2 * i}`,
    `• Built a daily stock report that ${40 + i} stores use to order fresh goods from the regional warehouse`,
    "• Reduced food waste by 18% within one year by changing the order proposals for bread and dairy",
    "• Led the move of 60 reports from spreadsheets to a shared platform together with two colleagues",
    "• Automated the weekly supplier statement and saved the purchasing team eleven hours every single week",
    "• Trained store managers to read and question their own numbers before the weekly planning call",
  ]);
  const text = [
    "Mara Lindqvist",
    "mara.lindqvist@example.org | +49 341 5550 1934 | Leipzig, Germany",
    "Summary",
    "Data analyst in food retail and logistics who turns sales, stock and delivery data into daily decisions.",
    "Experience",
    ...roles.flat(),
    "Education",
    "M.Sc. Statistics, University of Leipzig   10/2005 – 03/2008",
    "Skills",
    "SQL, Python, Power BI, Excel, dbt, PostgreSQL, Forecasting, A/B testing, Data modelling, Airflow",
  ].join("\n");
  return { text, layout: { pages: 2, chars: text.length } };
}

/** One run of what the speed table calls "the fifteen checks on a two-page résumé". Its reading has a row of its own. */
export function fifteenChecks(): () => void {
  const reading = readResume(twoPages());
  return () => {
    checkReading(reading, null);
  };
}

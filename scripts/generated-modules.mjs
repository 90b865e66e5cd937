// What the sources import and nobody writes by hand. Checks, tests and builds begin with it.
import { writeCommonWords } from "./common-words.mjs";
import { writeLearned } from "./learned.mjs";
import { writePageModules } from "./page-script.mjs";
import { writeThaiWords } from "./thai-words.mjs";
import { writeTowns } from "./towns.mjs";

export const writeGeneratedModules = () =>
  Promise.all([writePageModules(), writeTowns(), writeThaiWords(), writeLearned(), writeCommonWords()]);

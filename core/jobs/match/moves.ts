const MOVES =
  /(?:willing|ready|happy|prepared|open) to (?:relocate|move)|open to relocation|umzugsbereit|umzugswillig|bereit (?:umzuziehen|zum umzug)|bereitschaft zum umzug|(?:พร้อม|ยินดี|สามารถ)ย้าย/i;

/** Whether a résumé says that its owner would move for a job. */
export const saysToMove = (resume: string): boolean => MOVES.test(resume);

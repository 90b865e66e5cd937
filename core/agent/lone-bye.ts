/** Recognisers make it of a cough, so that alone ends nothing: Odalie asks. */
const LONE_BYE = /^\P{L}*bye\P{L}*$/iu;
export const isLoneBye = (text: string): boolean => LONE_BYE.test(text);

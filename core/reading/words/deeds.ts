/** German tells a deed with a noun: "Senkung der …", "Schichtleitung im …". */
export const DEED_AS_NOUN = /^\p{Lu}\p{Ll}+(?:ung|bau|tion|nahme) (?:von|der|des|eine[rs]|neuer|im|in|bei|mit|für) /u;

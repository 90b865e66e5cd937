/** Something the person who starts the backend can put right. Its message is the one sentence they read. */
export class StartFault extends Error {}
